/*
 * Carries the damage and element that its maker sets, deals them once on landing, and stays a
 * moment longer for its last sparks.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A spark of any element. It strikes when it arrives.</summary>
public sealed class HeroMissileSkillFx : FxWorkBase, IMoveEnd
{
    private const float Rest = 1;

    public int damage;
    public MagicType magicType;

    /// <summary>It takes any one of these looks.</summary>
    public ParticleRecipe[] materials = [];

    public void OnMoveToEnd()
    {
        if (Target.OrNone() is { } target && target.IsAlive())
        {
            target.BeMagicalAttacked(owner, damage, magicType, EquipSlot.eUnknow, isBeatBack: false, needSound: true);
        }
        // The pictures vanish at once, but the swarms just stop emitting, so sparks already in the
        // air can fade during the second before the object goes.
        foreach (var look in Owner.All<Sprite>()) look.Alpha = 0;
        foreach (var swarm in Owner.All<Particles>()) swarm.StopEmitting();
        Owner.DestroyAfter(Rest);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Without materials the swarm keeps the recipe from its template.
        if (materials.Length > 0 && Owner.GetBelow<Particles>() is { } swarm) swarm.Recipe = Chance.Looks.Pick(materials);
    }
}
