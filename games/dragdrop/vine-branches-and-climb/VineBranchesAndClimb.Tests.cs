/*
 * Plays the game as a child would, by waiting, dragging and pressing keys through Play, and reads
 * the results from the two managers. The first tests start at the vines and get further only by
 * playing; the others go straight to the climb through BeginClimb. Where a test only needs to get
 * on, Fairly makes the moves. StandsStill checks what the lost climbs have in common: the panel
 * comes and the camera rests.
 */
using Kelmo.Games.Videira1.Game1;
using Kelmo.Games.Videira1.Game2;
using VR1_Branch = Kelmo.Games.Videira1.Game1.VR1_Branch;

namespace Kelmo.Games.Videira1;

public sealed class VineBranchesAndClimbTests
{
    /// <summary>
    /// Looked up at each use, so a test never holds on to the manager of a scene that has been
    /// left.
    /// </summary>
    static VR1_VineManager Vines => Scenes.Find<VR1_VineManager>()!;

    static VR1_KiroManager Climb => Scenes.Find<VR1_KiroManager>()!;

    /// <summary>Six seconds for each branch, and a second and a half until a button is pressed, are enough.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_slow_child_comes_to_the_top(int luck)
    {
        using Play play = Play.Game("vine-branches-and-climb", luck: luck);
        play.Until(() => play.Scene == "VR1_Game2", seconds: 400, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(6);
        });
        VR1_Item? seen = null;
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 130, meanwhile: () =>
        {
            // Each item is handled once. The band of reach is 3 high, and at full speed, 1.3, it
            // takes about 2.3 seconds to pass, so a second and a half of hesitation still leaves
            // time.
            if (Scenes.Find<VR1_KiroManager>()?.Touched is not { } item || item == seen) return;
            seen = item;
            play.Wait(1.5f);
            play.Fairly();
        });
    }

    /// <summary>A wrong place sends it back to where it grew loose; beside all places it stays. What is in the hand when time is up is lost, and no vine is skipped.</summary>
    [Fact]
    public void A_branch_in_the_hand_withers_with_the_others()
    {
        using Play play = Play.Game("vine-branches-and-climb");
        play.Until(() => Scenes.Find<VR1_VineManager>() is { IsPlaying: true, Current: 1 }, seconds: 30, meanwhile: play.Fairly);
        VR1_Branch[] all = [.. Vines.Vine.Branches];
        VR1_Branch first = all[0];
        Vector2 home = first.Object.Position, free = home + new Vector2(0, 0.3f);
        play.Drag(OnScreen(first.Object), Camera.ToScreen(free));
        play.Wait(1);
        Assert.True(Vector2.Distance(first.Object.Position, free) < 0.1f);
        play.Drag(OnScreen(first.Object), OnScreen(all[1].Slot));
        play.Wait(1.5f);
        // A wrong place is counted but takes no life: all 5 are left.
        Assert.Equal((home, 1, 5), (first.Object.Position, Vines.WrongCount, Vines.LifeCount));
        foreach (VR1_Branch branch in all[1..])
        {
            play.Drag(OnScreen(branch.Object), OnScreen(branch.Slot));
            play.Wait(0.5f);
        }
        play.Down(OnScreen(first.Object));
        play.Frame();
        // Held over its right place and let go only after time is up: even so it must not count as
        // solved.
        play.Move(OnScreen(first.Slot));
        play.Until(() => !Vines.IsPlaying, seconds: 50);
        play.Up();
        play.Until(() => Vines.IsPlaying, seconds: 10);
        // Only one branch was still loose, so 5 - 1 lives are left, and Current goes from 1 to 2
        // and no further.
        Assert.Equal((4, 2, false), (Vines.LifeCount, Vines.Current, first.IsSolved));
    }

    /// <summary>The wrong button costs a heart, as does every third thing that is left. Then the climb is over.</summary>
    [Fact]
    public void Wrong_buttons_and_every_third_miss_cost_a_heart()
    {
        using Play play = BeginClimb();
        play.Until(() => Climb.Touched is not null, seconds: 10);
        play.Press(Climb.Touched!.IsGrape ? Key.Left : Key.Right);
        play.Wait(0.2f);
        Assert.Equal((2, null), (Climb.Life, Climb.Touched));
        int Left() => Climb.Items.Count(item => item.IsThere);
        int before = Left();
        // The refused item is gone as well but is no miss, so two more may pass without cost, and
        // only the third takes a heart.
        play.Until(() => Left() == before - 2, seconds: 20);
        Assert.Equal(2, Climb.Life);
        play.Until(() => Left() == before - 3, seconds: 20);
        Assert.Equal(1, Climb.Life);
        play.Until(() => Climb.Life == 0, seconds: 30);
        StandsStill(play);
    }

    [Fact]
    public void Picked_grapes_fly_past_Kiro_down_to_their_counter()
    {
        using Play play = BeginClimb();
        play.Until(() => Climb.Touched is { IsGrape: true }, seconds: 60, meanwhile: play.Fairly);
        play.Press(Key.Right);
        play.Wait(0.45f);
        Assert.True(Scenes.Find("Bunch")!.WorldPosition.Y < Camera.Position.Y - 2);
    }

    [Fact]
    public void When_time_is_up_the_climb_ends()
    {
        using Play play = BeginClimb();
        play.Until(() => Climb.Touched is not null, seconds: 15);
        // Even at the slowest speed, 0.75, the band of reach would be passed in 4 seconds; an item
        // still in reach after 10 shows that the climb stands still.
        play.Wait(10);
        Assert.NotNull(Climb.Touched);                                // he waits at the first branch until the child has tried something
        play.Fairly();
        Scenes.Find<GamesCommon.Utils.Timer>()!.Reset(3);
        play.Until(() => !Climb.IsPlaying, seconds: 5);
        Assert.Equal(3, Climb.Life);
        StandsStill(play);
    }

    static void StandsStill(Play play)
    {
        // Taken before the panel appears, so that drifting on during that time would be noticed
        // too.
        float height = Camera.Position.Y;
        play.Until(() => play.CanTap("Again"), seconds: 5);
        play.Wait(3);
        Assert.Equal(height, Camera.Position.Y);
    }

    /// <summary>
    /// Skips the vines. The manager is found a second before it begins to play, so each caller
    /// first waits for Touched; the caller also disposes of the Play.
    /// </summary>
    static Play BeginClimb()
    {
        Play play = Play.Game("vine-branches-and-climb");
        Scenes.Load("VR1_Game2");
        play.Until(() => Scenes.Find<VR1_KiroManager>() is not null, seconds: 5);
        return play;
    }

    static Vector2 OnScreen(SceneObject it) => Camera.ToScreen(it.WorldPosition);
}
