/*
 * Plays the baptism runner through Play, which taps, lets time pass and waits for a condition
 * within a limit of seconds; some tests also call her or the manager directly. Begin leads most
 * tests from the menu past the tutorial to the moment when the state is Running, while the test of
 * the first lanes goes through the tutorial itself. Game and Nuva are looked up in the scenes at
 * each use, so they follow a change of scene, but are null where no such component is found.
 */
namespace Kelmo.Games.BatismoNuva;

public sealed class BaptismRunnerTests
{
    static BL2_NascimentoGameManager Game => Scenes.Find<BL2_NascimentoGameManager>()!;

    static BL2_NascimentoPlayer Nuva => Scenes.Find<BL2_NascimentoPlayer>()!;

    static bool IsLost => Scenes.Find<GameOverModal>() is not null;

    [Fact]
    public void A_lost_game_begins_again_with_all_hearts_and_without_the_tutorial()
    {
        using Play play = Begin();
        play.Tap(new Vector2(0, -280));                               // and there she stays
        play.Until(() => IsLost, seconds: 180);
        // At least one of the three minutes is left, so the hearts ended this game and not the
        // clock.
        Assert.InRange(Game.TimeLeft, 60, 180);
        play.Wait(1);
        play.Tap("Again");
        // Nobody helps here and there is only one second: a tutorial shown again would hold the
        // state back and fail the test.
        play.Until(() => Game.State == LaneManager.GameState.Running, seconds: 1);
        // Score belongs to the class and not to one manager, so it would outlive the lost game if
        // nothing set it back.
        Assert.Equal((5, 0f), (Nuva.life, LaneManager.Score));
    }

    /// <summary>Sees the hand, thinks for a second, and taps there.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Who_follows_the_hand_slowly_finds_all_letters(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Game.Collected.Count == 5, seconds: 120, meanwhile: play.PressWhatHelps(thinks: 0.8f));
        Assert.InRange(Nuva.life, 2, 5);
        play.Until(() => play.Scene == "Congratulations", seconds: 4);
        play.Celebrate(seconds: 6);
    }

    [Fact]
    public void The_first_lanes_are_tried_while_the_land_stands_still()
    {
        using Play play = Play.Game("baptism-runner");
        play.Tap("Play");
        play.Until(() => play.CanTap("Next"), seconds: 3);
        play.Wait(0.5f);
        play.Tap("Next");
        play.Wait(0.5f);
        play.Tap(new Vector2(0, 0));
        play.Wait(0.8f);
        // The camera still at 0 shows that the land hasn't moved, though she answers the tap.
        Assert.Equal((0, 0f), (Nuva.Lane.Number, Camera.Position.X));
        Assert.InRange(Nuva.Object.Y, -1.5f, -1.2f);
        play.Tap(new Vector2(0, -280));
        play.Wait(0.9f);
        // Still Wait after 0.9 seconds and Running after 1.2: the ride begins about when a glide
        // of one second ends.
        Assert.Equal(LaneManager.GameState.Wait, Game.State);
        play.Wait(0.3f);
        Assert.Equal((2, LaneManager.GameState.Running), (Nuva.Lane.Number, Game.State));
    }

    /// <summary>A second call for the lane that she is on her way to must not end the glide.</summary>
    [Fact]
    public void She_glides_for_a_second_and_stays_where_she_is_in_a_pause()
    {
        using Play play = Begin();
        LaneController[] lanes = [.. Scenes.FindAll<LaneController>().OrderBy(lane => lane.Number)];
        // Lane 1 if she is in 0, else 0. It is never lane 2, so the press during the pause below
        // would be a real change.
        LaneController other = lanes[Nuva.Lane.Number == 0 ? 1 : 0];
        float from = Nuva.Object.Y;
        Nuva.OnPressed(other);
        play.Wait(0.2f);
        Nuva.OnPressed(other);
        Assert.InRange(MathF.Abs(Nuva.Object.Y - from), 0.3f, MathF.Abs(other.Foot - from) - 0.3f);
        // 0.2 and 0.85 make 1.05 seconds, just enough for one glide. Had the second call begun it
        // anew, she would still be on her way.
        play.Wait(0.85f);
        Assert.Equal(other.Foot, Nuva.Object.Y, 0.001f);
        play.Tap("Pause");
        play.Wait(0.5f);
        Nuva.OnPressed(lanes[2]);
        Assert.Equal(other, Nuva.Lane);
        Assert.Equal(LaneManager.GameState.Pause, Game.State);
    }

    /// <summary>So the river that runs ahead of her never leads past her way, after a second thought neither.</summary>
    [Fact]
    public void Where_she_will_ride_is_known_ahead()
    {
        using Play play = Begin();
        LaneController[] lanes = [.. Scenes.FindAll<LaneController>().OrderBy(lane => lane.Number)];
        foreach (int lane in new[] { 0, 2, 1 })
        {
            Nuva.OnPressed(lanes[lane]);
            play.Wait(0.3f);
            // Asked 0.3 seconds after the call and checked 0.4 later. That is 0.7 of a glide of
            // one second, so the next call in the loop catches her between two lanes.
            float soon = Nuva.HeightIn(0.4f);
            Assert.NotInRange(soon, Nuva.Object.Y - 0.2f, Nuva.Object.Y + 0.2f);
            play.Wait(0.4f);
            Assert.Equal(soon, Nuva.Object.Y, 0.08f);
        }
    }

    /// <summary>Counted from the first move on.</summary>
    [Fact]
    public void The_hundredth_star_is_a_life()
    {
        using Play play = Begin();
        void Take() => Game.OnCollectCollectable(Scenes.FindAll<LaneCollectable>().First(it => it.Type == LaneCollectable.Star));
        play.Wait(1);
        while (LaneManager.Score < 150) Take();
        Assert.Equal(5, Nuva.life);
        play.Tap(new Vector2(0, -280));
        while (LaneManager.Score < 245) Take();
        // From 150 at the first tap to 245 are only 95, so there is no new heart yet; at 250 the
        // hundred is full.
        Assert.Equal(5, Nuva.life);
        while (LaneManager.Score < 250) Take();
        Assert.Equal(6, Nuva.life);
        Assert.True(play.Sees("06"));
        Assert.True(play.Sees("250"));
    }

    /// <summary>Keeps away from everything, letters too.</summary>
    [Fact]
    public void After_three_minutes_without_all_letters_it_is_lost_with_hearts_left()
    {
        using Play play = Begin();
        LaneController[] lanes = [.. Scenes.FindAll<LaneController>()];
        play.Tap(new Vector2(0, -280));                               // the time runs from the first move on
        // A lane is taken while a danger or a letter lies at the height of its foot, from 2 units
        // behind her to 9 ahead: one 8 ahead closes it, one 3 behind no longer does.
        bool IsFree(LaneController lane) => !Scenes.FindAll<Component>()
            .Where(it => it is LaneObstacle or LaneCollectable { Type: not LaneCollectable.Star })
            .Any(it => MathF.Abs(it.Object.WorldPosition.Y - lane.Foot) < 0.1f && it.Object.WorldPosition.X - Nuva.Object.WorldPosition.X is > -2 and < 9);
        play.Until(() => IsLost, seconds: 181, meanwhile: () =>
        {
            // She leaves only a lane that is taken, for the free one nearest to her height. With
            // none free, MinBy gives null, the pattern fails and she stays.
            if (!IsFree(Nuva.Lane) && lanes.Where(IsFree).MinBy(lane => MathF.Abs(lane.Foot - Nuva.Object.Y)) is LaneController other) Nuva.OnPressed(other);
        });
        Assert.InRange(Game.TimeLeft, -0.1f, 0);
        Assert.InRange(Nuva.life, 1, 9);
    }

    /// <summary>For the games whose last screen asks a counter.</summary>
    [Fact]
    public void The_star_counter_outlives_its_scene_and_the_next_one_begins_anew()
    {
        using Play play = Begin();
        Scenes.Active.Add(new SceneObject("Counter") { new LaneStarCounter() });
        play.Until(() => LaneManager.Score >= 2, seconds: 20, meanwhile: play.Fairly);
        // Kept before the load, to compare with what the counter still says through instance once
        // its scene is gone.
        float stars = LaneManager.Score;
        Scenes.Load("Congratulations");
        play.Wait(0.5f);
        Assert.Equal(stars, LaneStarCounter.instance!.GetStarCount());
        Scenes.Active.Add(new SceneObject("Counter") { new LaneStarCounter() });
        play.Wait(0.1f);
        // Single also proves that the old counter has left the scenes: only the new one is found,
        // and it starts at 0.
        Assert.Equal(0, Assert.Single(Scenes.FindAll<LaneStarCounter>()).starCount);
    }

    /// <summary>To the moment when she rides off.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("baptism-runner", luck: luck);
        play.Tap("Play");
        // Game is null until the scene of the ride is there, so the question mark lets the wait go
        // on.
        play.Until(() => Game?.State == LaneManager.GameState.Running, seconds: 12, meanwhile: play.Fairly);
        play.Frame();
        return play;
    }
}
