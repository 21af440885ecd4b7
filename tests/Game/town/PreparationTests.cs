/*
 * Checks the panel where props and a god are chosen before a run, and the scene where a hero is
 * picked. Choices are kept between visits as text in Preferences, so the panel tests write that
 * text first, then call Open and compare what the panel made of it. The hero test goes to its own
 * scene and brings its own avatar to click.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The choice of props and gods that the menu keeps, and the scene of the player's own heroes.</summary>
public sealed class PreparationTests : WholeGameTest
{
    /// <summary>
    /// Keys of the saved choice: prop names parted by commas in the order of their places, and the
    /// name of a single god.
    /// </summary>
    private const string Props = "OriginPropTypes", God = "OriginGodType";

    /// <summary>Gaps close when the choice is read again; a leading comma is an empty first part.</summary>
    [Fact]
    public void Props_are_kept_in_the_order_of_their_places()
    {
        Preferences.SetString(Props, ",eHolyWater");
        var panel = Open();
        var props = panel.propPanel;
        Assert.Equal([PropType.eHolyWater, null, null], props.selectPropList.Select(static place => place.Attr?.type));
        // What is already chosen must not be offered a second time.
        Assert.DoesNotContain(props.salePropList, static offer => offer.Attr!.type == PropType.eHolyWater);
        // Sorting the offers again must change nothing. False sorts before true, so props in the
        // drop pool come first, and within each group the cheaper ones.
        Assert.Equal(
            props.salePropList.Select(static offer => (!offer.Attr!.isInDropPool, offer.Attr.GetFullCost())).Order(),
            props.salePropList.Select(static offer => (!offer.Attr!.isInDropPool, offer.Attr.GetFullCost())));

        var (first, second) = (props.salePropList[0], props.salePropList[1]);
        var (one, two) = (first.Attr!.type, second.Attr!.type);
        Click(first.Owner.WorldPosition);
        Click(props.switchButton.Owner.WorldPosition); // no place is chosen
        Assert.Equal(one, first.Attr!.type);
        // Takes the third place and leaves the second empty, so that a gap is there when the
        // choice is saved.
        Click(props.selectPropList[2].Owner.WorldPosition);
        first.Attr!.isInDropPool = false; // nobody has found it yet
        Click(props.switchButton.Owner.WorldPosition);
        Assert.Null(props.selectPropList[2].Attr);
        first.Attr.isInDropPool = true;
        Click(props.switchButton.Owner.WorldPosition);
        // Filling an empty place uses up the offer, which disappears from the list.
        Assert.Equal((one, false), (props.selectPropList[2].Attr!.type, first.Owner.IsActive));
        props.SelectedSaleButton = second;
        Click(props.switchButton.Owner.WorldPosition);
        // A filled place trades instead: the new prop moves in, and the old one takes over its
        // offer.
        Assert.Equal((two, one), (props.selectPropList[2].Attr!.type, second.Attr!.type));
        Click("cm_back");
        // Going back saves the choice, and the empty second place leaves no empty part between the
        // commas.
        Assert.Equal($"eHolyWater,{two}", Preferences.GetString(Props));
    }

    /// <summary>
    /// Open unlocks the god of rock alone, so a saved eGodOfEvil names a god that isn't known, and
    /// an empty text names none. Neither may leave the select button showing.
    /// </summary>
    [Theory, InlineData("eGodOfRock", true), InlineData("eGodOfEvil", false), InlineData("", false)]
    public void The_god_of_the_last_run_is_chosen_if_he_is_known(string last, bool isChosen)
    {
        Preferences.SetString(God, last);
        var gods = Open().godPanel;
        Assert.Equal(isChosen, gods.selectBtn.Owner.IsActive);
        Assert.Equal([GodType.eGodOfRock], gods.buttons.Select(static button => button.Attr!.type));
        Assert.Equal(isChosen ? GodType.eGodOfRock : null, gods.Select?.Attr!.type);
    }

    [Fact]
    public void A_hero_shows_what_he_can_and_is_chosen()
    {
        Begin(HeroSelectScene.LevelName);
        var list = SceneObject.Find("hero_list")!;
        Assert.Empty(list.Children); // nobody owns heroes of his own
        var hero = GameData.heroBaseList!.Find(static one => one.heroType == HeroType.eWitch)!;
        // The list is empty, so the test hangs up an avatar of its own, with a hit box to take the
        // click and a frame for it to settle before the pointer comes.
        var avatar = list.AddSprite("ibtn_playeridle", 0, 0, 60, 60).Owner;
        avatar.Add<HitBox>();
        avatar.Add(new HeroSelectAvatarButton { attr = hero });
        World.Frame();
        Click(avatar.WorldPosition);
        Assert.Equal($"{hero.baseAttr.intelligence}", SceneObject.Find("intelligence")!.Need<Label>().Text);
        Click("cm_choose");
        Assert.True(Reaches(GameData.GetMainLevelName()));
        // The choice must outlast the scene, so it is read back from the database.
        Assert.Equal(hero.id, HeroDatabase.GetActiveHeroId(GameData.talvoId));
    }

    private static MainScenePreparePanel Open()
    {
        Begin(GameData.GetMainLevelName());
        // Sets who is unlocked after the start has filled the map and before the panel is switched
        // on, so that the panel comes up with the god of rock as its one button.
        foreach (var god in GameData.godMap!.Values) god.isUnlock = god.type == GodType.eGodOfRock;
        var holder = World.Roots.SelectMany(static root => root.All<MainScenePreparePanel>()).Single();
        holder.Owner.SetActive(true);
        World.Run(0.5f);
        return holder;
    }
}
