/*
 * Plays the stages through their real scenes, with Play as the child. Begin loads a stage and
 * reads past its card, Tap touches the first fish that fits a condition, and the tests then look
 * at Game and Stage or wait for a button of the end panels. Both managers belong to the loaded
 * scene, so they are looked up again at each use and not kept.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

public sealed class JonahFishTests
{
    static HJ1_GameManager Game => Scenes.Find<HJ1_GameManager>()!;

    static HJ1_StageManager Stage => Scenes.Find<HJ1_StageManager>()!;

    /// <summary>A child of three, who needs three seconds for each fish.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void A_slow_child_gets_through_all_stages(int luck)
    {
        using Play play = Begin("Gameplay_Fase1", luck);
        foreach (string next in new[] { "Gameplay_Fase2", "Gameplay_Fase3", "Final" })
        {
            play.Until(() => play.CanTap("Next"), seconds: 240, meanwhile: () =>
            {
                if (Tap(play, Stage.IsWanted)) play.Wait(3);
            });
            play.Tap("Next");
            // Final has no stage manager, so Stage is null there, and the pattern lets null pass.
            // In a stage it waits until the card is gone and play has begun.
            play.Until(() => play.Scene == next && Stage is not { IsPlaying: false }, seconds: 10, meanwhile: () => { if (next != "Final") play.ReadOn(); });
        }
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_taps_everything_that_swims_loses_the_first_stage(int luck)
    {
        using Play play = Begin("Gameplay_Fase1", luck);
        play.Until(() => play.CanTap("Again"), seconds: 40, meanwhile: () =>
        {
            if (Tap(play, _ => true)) play.Wait(0.5f);
        });
    }

    /// <summary>The last one of a kind is as easy to find as the first.</summary>
    [Fact]
    public void Wanted_fish_come_until_the_end()
    {
        using Play play = Begin("Gameplay_Fase1");
        // One short of the goal of ten. Nothing is tapped in this test, so exactly one stays
        // needed for the whole minute.
        Stage.Counts[0].Count = 9;
        double missing = 0;
        for (double end = Time.Now + 60; Time.Now < end; play.Wait(0.1f))
        {
            // Adds up the waits of 0.1 seconds in which no wanted fish could be tapped. A single
            // one in reach sets it back to 0, so the limit of 8 is for one unbroken gap.
            missing = Scenes.FindAll<HJ1_FishController>().Any(fish => Stage.IsWanted(fish) && play.CanTap(fish.Look)) ? 0 : missing + 0.1f;
            Assert.InRange(missing, 0, 8);
        }
    }

    [Fact]
    public void Three_wrong_fish_lose_the_stage_and_none_counts_twice()
    {
        using Play play = Begin("Gameplay_Fase2");
        HJ1_FishController? first = null;
        for (int left = 2; left >= 0; left--)
        {
            play.Until(() => Tap(play, fish => !Stage.IsWanted(fish)), seconds: 20);
            Assert.Equal(left, Game.lifes);
            // Stays the same fish in all three rounds. Press is called on it directly, as Tap
            // leaves out fish that are already judged.
            first ??= Scenes.FindAll<HJ1_FishController>().First(fish => fish.alreadyClicked);
            first.Press();
            Assert.Equal(left, Game.lifes);
        }
        Assert.False(Stage.IsPlaying);
        play.Until(() => play.CanTap("Again"), seconds: 3);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Scenes.Find<HJ1_StageManager>() is { IsPlaying: true }, seconds: 10, meanwhile: play.ReadOn);
        Assert.Equal(("Gameplay_Fase2", 3), (play.Scene, Game.lifes));
    }

    /// <summary>The sign turns at once, and never back to what is complete.</summary>
    [Theory, InlineData("Gameplay_Fase2"), InlineData("Gameplay_Fase3")]
    public void What_is_complete_is_not_asked_for_again(string stage)
    {
        using Play play = Begin(stage);
        play.Until(() => Stage.Counts.Any(count => count.IsFull), seconds: 200, meanwhile: () => Tap(play, Stage.IsWanted));
        int full = Stage.Counts.ToList().FindIndex(count => count.IsFull);
        // Must keep the order of Stage.Counts, for the index of the full count picks the name
        // here.
        string[] names = stage == "Gameplay_Fase2" ? ["big", "small"] : ["pink", "green", "red", "yellow"];
        // 80 looks, half a second apart, watch the sign for 40 seconds.
        for (int i = 0; i < 80; i++)
        {
            Assert.NotEqual(names[full], Stage.Wanted!.Name);
            play.Wait(0.5f);
        }
    }

    /// <summary>Any that can be reached and hasn't been judged yet.</summary>
    static bool Tap(Play play, Func<HJ1_FishController, bool> which)
    {
        if (Scenes.FindAll<HJ1_FishController>().FirstOrDefault(fish => !fish.alreadyClicked && which(fish) && play.CanTap(fish.Look))
            is not HJ1_FishController found) return false;
        play.Tap(found.Look);
        return true;
    }

    /// <summary>Past the card of that stage.</summary>
    static Play Begin(string stage, int luck = 1)
    {
        Play play = Play.Game("jonah-fish", luck: luck);
        Scenes.Load(stage);
        // The scene's name is asked first, so Stage isn't read before the wanted scene is there.
        play.Until(() => play.Scene == stage && Stage.IsPlaying, seconds: 15, meanwhile: play.ReadOn);
        return play;
    }
}
