/*
 * Checks how tasks, iterators that yield Wait values, move on with the frames of the world. A test
 * starts tasks on the shared owner, lets time pass with World.Frame or World.Run, and compares
 * what the tasks wrote into steps. Read empties that list, so each check sees only what happened
 * since the one before it.
 */
using Gorvath.Engine;

namespace Gorvath.Tests.Engine;

public sealed class TimedTaskTests : GameTest
{
    private readonly SceneObject owner;
    private readonly List<string> steps = [];

    public TimedTaskTests() => owner = new SceneObject("owner");

    [Fact]
    public void The_first_step_runs_at_once_and_waits_take_their_time()
    {
        // The waits are built as arguments, before the task starts, so the half second counts from
        // here and not from step 1. One frame, then 0.5 s less two frames, leaves it one frame
        // short; the next frame completes it.
        var task = owner.Run(Count(Wait.Seconds(0), Wait.Seconds(0.5f), Wait.Frame));
        Assert.Equal("0", Read());
        World.Frame();
        Assert.Equal("1", Read());
        World.Run(0.5f - 2 * Clock.StepSeconds); // the wait was made at the start, one frame ago
        Assert.Equal("", Read());
        World.Frame();
        Assert.Equal("2", Read());
        World.Frame();
        Assert.Equal("end", Read());
        Assert.False(task.IsRunning);
    }

    [Fact]
    public void A_task_started_in_a_step_waits_for_the_next_frame()
    {
        new SceneObject("a").Add<Diary>().WhenStepped = () =>
        {
            // The task starts in the middle of a frame. Its first step still runs at once, but
            // Wait.Frame must not count the frame that is under way, or "end" would show up in the
            // first Read.
            if (Clock.Frame == 1) owner.Run(Count(Wait.Frame));
        };
        World.Frame();
        Assert.Equal("0", Read());
        World.Frame();
        Assert.Equal("end", Read());
    }

    [Fact]
    public void Hiding_ends_a_task_at_its_next_wait_for_good()
    {
        // The task hides its own owner and still runs on to its next yield, hence both words.
        // Showing the owner again does not bring the task back.
        owner.Run(HideMyself());
        Assert.Equal("hidden on", Read());
        owner.SetActive(true);
        World.Run(0.1f);
        Assert.Equal("", Read());
    }

    [Theory]
    [InlineData("handle")]
    [InlineData("name")]
    [InlineData("all")]
    [InlineData("destroy")]
    public void Tasks_stop(string how)
    {
        var task = owner.Run(this.Count(Wait.Frame)); // its name is that of the method, whoever has it
        if (how == "handle") task.Stop();
        else if (how == "name") owner.StopTask(nameof(Count));
        else if (how == "all") owner.StopTasks();
        else owner.Destroy();
        // Throws away the "0" of the first step, so that the last Read shows only what was written
        // after the stop.
        Read();
        World.Run(0.1f);
        Assert.Equal("", Read());
        Assert.False(task.IsRunning);
    }

    [Fact]
    public void A_task_waits_for_a_condition_and_for_another_task()
    {
        bool isOpen = false;
        var first = owner.Run(Count(Wait.Until(() => isOpen)));
        owner.Run(Count(Wait.For(first)));
        World.Run(1);
        // Both tasks ran their first step at once and are held, the second only by the first. One
        // frame after the condition turns true both have ended, so the end of the first is noticed
        // within the same frame.
        Assert.Equal("0 0", Read());
        isOpen = true;
        World.Frame();
        Assert.Equal("end end", Read());
    }

    [Fact]
    public void Game_time_stands_still_while_real_time_goes_on()
    {
        Clock.Scale = 0;
        owner.Run(Count(Wait.Seconds(0.1f)));
        owner.Run(Count(Wait.RealSeconds(0.1f)));
        World.Run(1);
        // Three entries, not four: the single "end" belongs to the wait in real seconds.
        Assert.Equal("0 0 end", Read());
    }

    [Fact]
    public void A_failing_task_ends_alone()
    {
        // The task yields once before it throws, so the exception comes up inside a frame and not
        // out of Run. The error has to name the task, since its message, "broken", does not
        // contain "Fail".
        owner.Run(Fail());
        owner.Run(Count(Wait.Frame));
        World.Run(0.1f);
        Assert.Equal("0 end", Read());
        Assert.Contains("Fail", Assert.Single(Errors));
        Errors.Clear();
    }

    private string Read()
    {
        string all = string.Join(" ", steps);
        steps.Clear();
        return all;
    }

    /// <summary>
    /// Writes the number of each wait before it yields it, and "end" after the last: two waits give
    /// 0, 1, end. As an iterator it does nothing until it is first advanced.
    /// </summary>
    private IEnumerator<Wait> Count(params Wait[] waits)
    {
        for (int i = 0; i < waits.Length; i++)
        {
            steps.Add($"{i}");
            yield return waits[i];
        }
        steps.Add("end");
    }

    private IEnumerator<Wait> HideMyself()
    {
        owner.SetActive(false);
        steps.Add("hidden");
        steps.Add("on");
        yield return Wait.Frame;
        steps.Add("never");
    }

    private static IEnumerator<Wait> Fail()
    {
        yield return Wait.Frame;
        throw new InvalidOperationException("broken");
    }
}
