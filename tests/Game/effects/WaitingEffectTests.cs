/*
 * Starts effects by hand, through SkillFxManager or by building their components, lets the world
 * run for a set time and then checks place, picture and lifetime. The times are part of the tests,
 * since many checks look at an effect while it is still moving. The modes in GameData are static,
 * so the test that changes them sets them back before it goes on.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Effects that nothing in the game shows yet.</summary>
public sealed class WaitingEffectTests : HudTest
{
    [Fact]
    public void Each_stands_where_it_belongs_and_looks_that_way()
    {
        Vector2 cell = new(30, 20), other = new(90, 100);
        var bench = new SceneObject("bench");
        // Only the shop door is moved by the offset: 30 + 7 = 37. The plain door gets the same
        // offset and has to stay on its cell.
        var shop = SkillFxManager.ShowWallDoorFx(cell, 90, isShop: true, new Vector2(7, 0))!;
        var door = SkillFxManager.ShowWallDoorFx(cell, 0, isShop: false, new Vector2(7, 0))!;
        SkillFxManager.ShowForgeSucceed(bench, isEquip: true);
        SkillFxManager.ShowForgeSucceed(bench, isEquip: false);
        // Without a parent nothing may be thrown, and the bench keeps just its two anvils, at 62
        // and -62.
        SkillFxManager.ShowForgeSucceed(null, isEquip: true);
        SkillFxManager.ShowStarFlyEndFx(SceneStarType.eGold, cell);
        SkillFxManager.ShowLightingWaveFx(cell, other);
        World.Run(0.15f);
        Assert.Equal((new Vector2(37, 20), 90f), (shop.Position, shop.All<Particles>().First().StartRotation));
        Assert.Equal((cell, 0f), (door.Position, door.All<Particles>().First().StartRotation));
        Assert.Equal([62f, -62], bench.Children.Select(static anvil => anvil.Position.Y));
        var layer = Me.battleLayer3!;
        Assert.Equal(MorvaneMono.GetStarColor(SceneStarType.eGold), layer.Child("morvane_shiny_end")!.All<Particles>().First().Recipe.Color);
        var bolt = layer.Child("lighting_wave")!.Need<LightingWaveFx>().line;
        // The bolt lies between both cells: its middle is (60, 60), and its length is the root of
        // 60² + 80², which is 100. After 0.15 seconds it is only partly filled.
        Assert.Equal((new Vector2(60, 60), 100f), (bolt.Owner.Position, bolt.Size.X));
        Assert.InRange(bolt.FillAmount, 0.3f, 0.7f);
        World.Run(1.5f);
        Assert.Null(layer.Child("lighting_wave"));
        Assert.Null(layer.Child("morvane_shiny_end"));
    }

    [Fact]
    public void A_torch_goes_out_where_somebody_waits()
    {
        var covers = GameData.maskList.Take(2).ToArray();
        (covers[0].bindType, covers[1].bindType) = (MaskGridBindType.eNpc, MaskGridBindType.eUnknow);
        var torches = Array.ConvertAll(covers, static cover => new SceneObject("torch").Add(new FireTorch { bindMask = cover }));
        World.Run(0.1f);
        Assert.Equal([false, true], torches.Select(static torch => torch.Exists()));
    }

    [Fact]
    public void Coins_and_sequences_can_be_stopped_and_begin_anew()
    {
        SkillFxManager.ShowLuckyCoinRotate();
        World.Run(0.3f);
        var coin = Me.battleLayer3!.Child("coin_rotate")!.Need<CoinRotateFx>();
        var face = coin.Owner.Need<Sprite>();
        coin.Reset();
        Assert.Equal("coin_rotate_01", face.SpriteName);
        coin.Stop();
        World.Run(2.5f); // left alone it would spin for four seconds and more
        string fallen = face.SpriteName;
        Assert.Contains(fallen, (string[])["coin_rotate_01", "coin_rotate_08"]);
        // Once the coin has been stopped and has fallen, Reset must not change the face it shows.
        coin.Reset();
        World.Run(0.2f);
        Assert.Equal(fallen, face.SpriteName);

        var sequence = new SceneObject("sequence").AddSprite("").Owner
            .Add(new MutiSpriteAnimation { frameSpriteNames1 = ["key", "coin", "box"], awakePlayIndex = 0 });
        World.RunUntil(() => sequence.Owner.Need<Sprite>().SpriteName == "coin", 1);
        // Waiting for the second picture first makes the return to "key" visible. Reset also has
        // to end the playing, or 0.2 seconds later another picture could be there.
        sequence.Reset();
        World.Run(0.2f);
        Assert.Equal(("key", false), (sequence.Owner.Need<Sprite>().SpriteName, sequence.isPlaying));
    }

    [Fact]
    public void The_hero_is_carried_four_floors_down_but_not_below_the_last()
    {
        int[] From(params int[] floors) => Array.ConvertAll(floors, TransferPalaceFx.Below);
        // Four floors are added, but the sum is cut at the next limit ahead: 16 gives 20, and so
        // does 17. In hell 17 still stops at 20, while from 20 on the limit is 25. In the infinite
        // mode 47 stops at 50, and 50 goes on to 54.
        Assert.Equal([5, 20, 20, 20, 20], From(1, 16, 17, 19, 20));
        GameData.sceneMode = SceneMode.eHell;
        Assert.Equal([20, 24, 25, 25], From(17, 20, 22, 25));
        GameData.sceneMode = SceneMode.eNormal;
        GameData.gameMode = GameMode.eInfinite;
        Assert.Equal([20, 24, 50, 50, 50, 54], From(19, 20, 46, 47, 49, 50));
        GameData.gameMode = GameMode.eNormal;

        SkillFxManager.ShowTransferPalaceFx(GameMacro.HeroPosition);
        Assert.True(World.RunUntil(static () => Me.battleLayer3!.Child("transfer_fx") != null));
        // By the time the effect appears, the level has changed already and the transfer is marked
        // as over.
        Assert.Equal((7, false), (GameData.GetCurrentLevel(), GameData.isUsingTransfer));
    }
}
