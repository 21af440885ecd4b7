/*
 * Pins down when the hooks of objects and components run, and what can be found meanwhile. The
 * tests build small trees with a Diary on them, move time on with World.Frame and compare the
 * diary with the exact order expected. Reading the diary empties it, so each comparison covers the
 * time since the last one.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class SceneObjectTests : GameTest
{
    /// <summary>
    /// The list is static and outlives a test, so leftovers of an earlier one have to go.
    /// </summary>
    public SceneObjectTests() => Diary.Entries.Clear();

    [Fact]
    public void Hooks_run_in_their_order_over_a_whole_life()
    {
        var one = new SceneObject("a");
        one.Add<Diary>();
        Assert.Equal("a.created a.enabled", Diary.Read());
        World.Frame();
        Assert.Equal("a.started a.step a.late", Diary.Read());
        one.SetActive(false);
        World.Frame();
        Assert.Equal("a.disabled", Diary.Read());
        one.SetActive(true);
        World.Frame();
        // Switching on again brings no second "started".
        Assert.Equal("a.enabled a.step a.late", Diary.Read());
        one.Destroy();
        // Destroy switches off at once, but the object exists until the next frame has run its
        // last hook.
        Assert.Equal("a.disabled", Diary.Read());
        Assert.True(one.Exists());
        World.Frame();
        Assert.Equal("a.destroyed", Diary.Read());
        Assert.False(one.Exists());
        Assert.Null(one.OrNone());
    }

    [Fact]
    public void A_template_is_created_when_all_of_it_stands_and_can_be_found()
    {
        string seen = "";
        Templates.Register("test/pair", () =>
        {
            var root = new SceneObject("root");
            // Gives "leaf1" if the leaf can already be found while one entry, root.created, is
            // written. So the hooks wait until the whole template has been built.
            root.Add(new Diary { WhenCreated = () => seen = SceneObject.Find("leaf")?.Name + Diary.Entries.Count });
            new SceneObject("leaf", root).Add<Diary>();
            return root;
        });
        Templates.Instantiate("test/pair");
        Assert.Equal("leaf1", seen);
        Assert.Equal("root.created leaf.created root.enabled leaf.enabled", Diary.Read());

        Templates.Instantiate("test/pair", isActive: false);
        // An inactive copy is created too, but not enabled.
        Assert.Equal("root.created leaf.created", Diary.Read());
        Assert.Null(Templates.TryInstantiate("test/none"));
        Assert.Throws<KeyNotFoundException>(() => Templates.Instantiate("test/none"));
    }

    [Fact]
    public void What_a_step_makes_starts_in_the_next_frame_what_a_start_makes_in_the_same()
    {
        // What early gets while maker starts still fits before the steps, so it starts and steps
        // in this frame. What maker makes in its step is created and enabled at once, but starts a
        // frame later.
        var maker = new SceneObject("maker").Add(new Diary { WhenStarted = () => new SceneObject("early").Add<Diary>() });
        maker.WhenStepped = () =>
        {
            // Takes itself off, so that the second frame makes no further object.
            maker.WhenStepped = null;
            new SceneObject("late").Add<Diary>();
        };
        // Making the maker has already written its created and enabled.
        Diary.Entries.Clear();
        World.Frame();
        Assert.Equal(
            "maker.started early.created early.enabled early.started maker.step late.created late.enabled early.step maker.late early.late",
            Diary.Read());
        World.Frame();
        Assert.StartsWith("late.started maker.step", Diary.Read());
    }

    [Fact]
    public void A_step_that_destroys_its_object_runs_on_and_is_the_last()
    {
        var one = new SceneObject("a");
        var child = new SceneObject("b", one);
        child.Add<Diary>();
        string after = "";
        one.Add<Diary>().WhenStepped = () =>
        {
            one.Destroy();
            new SceneObject("effect", one);
            // Within the step the object still exists and has two children, b and the new effect,
            // but Find gives null, which leaves the end of the text blank.
            after = $"{one.Exists()} {one.Children.Count} {SceneObject.Find("a")}";
        };
        Diary.Entries.Clear();
        World.Frame();
        World.Frame();
        Assert.Equal("True 2 ", after);
        // Switching off goes from parent to child, destroying from child to parent. No late step
        // follows, and the second frame brings no further step.
        Assert.Equal("b.started a.started b.step a.step a.disabled b.disabled b.destroyed a.destroyed", Diary.Read());
        Assert.False(child.Exists());
    }

    [Fact]
    public void Names_find_only_what_is_shown_children_are_always_found()
    {
        var root = new SceneObject("root");
        var child = new SceneObject("mask_1_2", root);
        var twin = new SceneObject("mask_1_2", root);
        // Of two objects with one name the first made is found; once it is hidden, the other is.
        Assert.Same(child, SceneObject.Find("mask_1_2"));
        child.SetActive(false);
        Assert.Same(twin, SceneObject.Find("mask_1_2"));
        twin.Name = "moved";
        Assert.Null(SceneObject.Find("mask_1_2"));
        Assert.Same(child, root.Child("mask_1_2"));
        root.SetActive(false);
        // Hiding the root hides what is below it from Find, though Below still reaches it.
        Assert.Null(SceneObject.Find("moved"));
        Assert.Same(twin, root.Below("moved"));
        root.SetActive(true);
        Assert.Same(twin, SceneObject.Find("moved"));
        twin.Destroy();
        Assert.Null(SceneObject.Find("moved"));
        // After Destroy the child is gone from its parent at once, without waiting for a frame.
        Assert.Null(root.Child("moved"));
    }

    [Fact]
    public void A_component_can_be_switched_off_and_taken_off_alone()
    {
        var one = new SceneObject("a");
        var first = one.Add<Diary>();
        World.Frame();
        Diary.Entries.Clear();
        first.Enabled = false;
        World.Frame();
        Assert.Equal("a.disabled", Diary.Read());
        first.Remove();
        // Remove takes the component off at once, while its last hook waits for the next frame. It
        // was disabled before, so that isn't written twice.
        Assert.Null(one.Get<Diary>());
        World.Frame();
        Assert.Equal("a.destroyed", Diary.Read());
        Assert.True(one.Exists());
        Assert.False(first.Exists());
    }

    [Fact]
    public void Loading_a_scene_keeps_only_what_is_persistent()
    {
        Scenes.Register("test_town", () => new SceneObject("town").Add<Diary>());
        // The service begins below an object that goes with the old scene. To survive it must
        // become a root itself, as the list of roots shows.
        var service = new SceneObject("service", new SceneObject("old"));
        service.KeepAcrossScenes();
        var load = Scenes.Load("test_town");
        Assert.False(load.IsDone);
        World.Frame();
        Assert.True(load.IsDone);
        Assert.Equal("test_town", Scenes.Current);
        Assert.Equal(["service", "town"], World.Roots.Select(root => root.Name));
        Assert.True(service.Exists());
        // The new scene is built during the frame, and its objects haven't started by the end of
        // it.
        Assert.Equal("town.created town.enabled", Diary.Read());
    }

    [Fact]
    public void A_failing_hook_is_logged_and_harms_nobody_else()
    {
        // The bad object is made first, so its failure comes before the good one's step.
        new SceneObject("bad").Add<Diary>().WhenStepped = () => throw new InvalidOperationException("broken");
        new SceneObject("good").Add<Diary>();
        World.Frame();
        Assert.Contains("good.step", Diary.Read());
        Assert.Contains("broken", Assert.Single(Errors));
        // This error was expected, so it is taken out again.
        Errors.Clear();
    }
}
