/*
 * Simulates and draws a swarm described by Recipe. Restart empties the list and spawns the burst;
 * each OnStep then spawns by rate, moves and ages the particles and drops the expired ones, while
 * Draw only reads them. Places are relative to the owner with y pointing up, so Draw negates y for
 * the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Gorvath.Engine;

/// <summary>A swarm of small things that fly and fade. It makes no rules: its chance is that of the looks.</summary>
public sealed class Particles : Widget
{
    private readonly List<Particle> alive = [];
    private float age, owed;
    private Vector2 place;

    /// <summary>How far the farthest of them is.</summary>
    private float reach;

    public ParticleRecipe Recipe { get; set; } = new();

    /// <summary>Multiply what the recipe says, for one swarm larger or turned another way.</summary>
    public float StartSize { get; set; } = 1;
    public float StartRotation { get; set; }

    /// <summary>Some fly, or are still to come.</summary>
    public bool IsAlive => alive.Count > 0 || !IsStarted || IsEmitting;

    public bool IsEmitting { get; private set; } = true;

    /// <summary>
    /// Reach comes from the latest step; the floor of 60 times StartSize holds while it is still
    /// small.
    /// </summary>
    internal override float Overhang => MathF.Max(60 * StartSize, reach);

    /// <summary>No new ones; those in the air fly on.</summary>
    public void StopEmitting() => IsEmitting = false;

    public void Restart()
    {
        alive.Clear();
        (age, owed, IsEmitting) = (0, 0, true);
        place = Owner.WorldPosition;
        Spawn(Recipe.Burst);
    }

    protected override void OnStarted() => Restart();

    protected override void OnStep()
    {
        float delta = Clock.Delta;
        if (alive.Count == 0 && !IsEmitting) return;
        age += delta;
        if (IsEmitting)
        {
            // The fraction is carried over: at rate 30 and delta 0.05, 1.5 are owed, one is
            // spawned and 0.5 stays for the next step.
            owed += Recipe.Rate * delta;
            Spawn((int)owed);
            owed -= (int)owed;
            // Without a rate this ends emission on the first step, so a mere burst stops being
            // alive once its last particle is gone.
            if (Recipe.Rate <= 0 || Recipe.Duration > 0 && age >= Recipe.Duration) IsEmitting = false;
        }
        // The owner's previous place in its present units. If it moved 5 to the right, this is
        // (-5, 0), and adding it holds the particles where they were in the world.
        var left = Recipe.StaysBehind ? Owner.ToLocal(place) : default;
        place = Owner.WorldPosition;
        reach = 0;
        // Runs backwards so that RemoveAt shifts only entries already handled.
        for (int i = alive.Count - 1; i >= 0; i--)
        {
            var one = alive[i];
            one.Place += left;
            one.Age += delta;
            // The clamp keeps a long step from reversing the flight: drag 3 and delta 0.5 give
            // 1.5, cut to 1, which leaves only gravity.
            one.Speed = one.Speed * (1 - Math.Clamp(Recipe.Drag * delta, 0, 1)) + Recipe.Gravity * delta;
            one.Place += one.Speed * delta;
            if (one.Age >= one.Life) alive.RemoveAt(i);
            else
            {
                // Particle is a struct, so the changed copy has to be written back.
                alive[i] = one;
                reach = MathF.Max(reach, MathF.Max(MathF.Abs(one.Place.X), MathF.Abs(one.Place.Y)) + one.Size);
            }
        }
        // Calm swarms still move on every step but ask for a redraw only on even frames.
        if (!Recipe.IsCalm || Clock.Frame % 2 == 0) Invalidate();
    }

    internal override void Draw(SKCanvas canvas, SKRect area, float alpha)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var one in alive)
        {
            float share = one.Age / one.Life;
            var tint = Color.Lerp(Recipe.Color, Recipe.EndColor, share);
            float size = one.Size + (Recipe.EndSize - one.Size) * share;
            if (size <= 0) continue;
            if (Recipe.Sprite != "")
            {
                canvas.Save();
                canvas.Translate(one.Place.X, -one.Place.Y);
                canvas.RotateDegrees(-(StartRotation + one.Turn + one.Spin * one.Age));
                Pictures.Get(Recipe.Sprite).Draw(canvas, new SKRect(-size / 2, -size / 2, size / 2, size / 2), tint with { A = 255 }, alpha * tint.Alpha);
                canvas.Restore();
                continue;
            }
            // A soft dot is a faint disc under a stronger one of half its radius. Size is a radius
            // here, but the full width for sprites.
            paint.Color = new SKColor(tint.R, tint.G, tint.B, (byte)(tint.A * alpha * 0.35f));
            canvas.DrawCircle(one.Place.X, -one.Place.Y, size, paint);
            paint.Color = new SKColor(tint.R, tint.G, tint.B, (byte)(tint.A * alpha));
            canvas.DrawCircle(one.Place.X, -one.Place.Y, size / 2, paint);
        }
    }

    private void Spawn(int count)
    {
        var chance = Chance.Looks;
        for (; count > 0; count--)
        {
            // StartRotation turns the flight as well as the sprites. The default direction, 90
            // with a spread of 180, covers the full circle.
            float angle = (Recipe.Direction.Middle + StartRotation + chance.Range(-Recipe.Direction.Spread, Recipe.Direction.Spread)) * MathF.PI / 180;
            alive.Add(new Particle
            {
                Place = new Vector2(chance.Range(-0.5f, 0.5f), chance.Range(-0.5f, 0.5f)) * Recipe.Spawn,
                Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * chance.Range(Recipe.Speed.Low, Recipe.Speed.High),
                Life = chance.Range(Recipe.Life.Low, Recipe.Life.High),
                Size = chance.Range(Recipe.Size.Low, Recipe.Size.High) * StartSize,
                Turn = Recipe.Spin == default ? 0 : chance.Range(0f, 360f),
                Spin = chance.Range(Recipe.Spin.Low, Recipe.Spin.High),
            });
        }
    }

    private struct Particle
    {
        public Vector2 Place, Speed;
        public float Age, Life, Size, Turn, Spin;
    }
}
