using Kelmo.Games.Generics;

namespace Kelmo.Games.HistoriaDeJonas1;

public sealed class JonahFishTests
{
    static HJ1_GameManager Game => Scenes.Find<HJ1_GameManager>()!;

    static HJ1_StageManager Stage => Scenes.Find<HJ1_StageManager>()!;

    static IEnumerable<HJ1_FishController> Fish => Scenes.FindAll<HJ1_FishController>().Where(fish => !fish.alreadyClicked);

    /// <summary>A child of three, who needs three seconds for each fish.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void A_slow_child_gets_through_all_stages(int luck)
    {
        using Play play = Begin("Gameplay_Fase1", luck);
        foreach (string next in new[] { "Gameplay_Fase2", "Gameplay_Fase3", "Final" })
        {
            double began = Time.Now;
            play.Until(() => play.CanTap("Next"), seconds: 420, meanwhile: () =>
            {
                if (Tap(play, Stage.IsWanted)) play.Wait(3);
            });
            Console.WriteLine($"{next} {Time.Now - began}");
            play.Wait(1);
            play.Tap("Next");
            play.Until(() => play.Scene == next, seconds: 3);
            if (next != "Final") play.Until(() => Stage.IsPlaying, seconds: 10, meanwhile: play.ReadOn);
        }
    }

    static bool Tap(Play play, Func<HJ1_FishController, bool> which)
    {
        if (Fish.FirstOrDefault(fish => which(fish) && play.CanTap(fish.Look)) is not HJ1_FishController found) return false;
        play.Tap(found.Look);
        return true;
    }

    /// <summary>Past the card of that stage.</summary>
    static Play Begin(string stage, int luck = 1)
    {
        Play play = Play.Game("jonah-fish", luck: luck);
        Scenes.Load(stage);
        play.Until(() => play.Scene == stage && Stage.IsPlaying, seconds: 15, meanwhile: play.ReadOn);
        return play;
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Wild(int luck)
    {
        using Play play = Begin("Gameplay_Fase1", luck);
        double began = Time.Now;
        while (Stage.IsPlaying && Time.Now - began < 200)
        {
            Tap(play, _ => true);
            play.Wait(1);
        }
        Console.WriteLine($"wild {Time.Now - began} {Stage.Counts[0].Count} {Stage.Counts[1].Count} {Game.lifes}");
    }
}
