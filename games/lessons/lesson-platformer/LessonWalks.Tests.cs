using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Kelmo.Tests.Games;

/// <summary>Plays every lesson. Classes run side by side, so the lessons are dealt out to eight of them.</summary>
public abstract class LessonWalks<TLot> where TLot : ILot
{
    const int Lots = 8;

    /// <summary>Always the same keys, or any.</summary>
    static readonly string[] blind = ["r", "R", "RRRRRRrr", "RRRrrr", "TRTR", "?"];

    public static TheoryData<int> Lessons => [.. LessonFiles.ReadReady().Where(number => number % Lots == TLot.Number)];

    [Theory, MemberData(nameof(Lessons))]
    public void The_fair_player_wins_each_lesson_in_two_to_four_minutes(int number)
    {
        using Play play = LessonPlatformerTests.Open(number);
        double start = Time.Now;
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 240, meanwhile: play.Fairly);
        Assert.InRange(Time.Now - start, 90, 240);
    }

    /// <summary>Gaps and doors stop who doesn't look. Each lesson meets one who does so, and lessons share their stretches.</summary>
    [Theory, MemberData(nameof(Lessons))]
    public void Nobody_wins_a_lesson_blindly(int number)
    {
        const float Seconds = 300, Each = 0.15f;
        string keys = blind[number % blind.Length];
        using Play play = LessonPlatformerTests.Open(number);
        var luck = new Random(5);
        LessonEvents.LessonStarts.Raise();                            // he is deaf, too: nothing that is said stops him
        World.Current.Input.KeyDown(Key.Right);                       // and has keys: one finger can't run and jump at once
        for (int i = 0; i < Seconds / Each; i++)
        {
            Attempt.Hold(keys == "?" ? Attempt.Keys[luck.Next(Attempt.Keys.Length)] : keys[i % keys.Length]);
            play.Wait(Each);
            Assert.NotEqual(DialogueScript.GamePhases.Ending, play.Find<DialogueScript>().gamePhase);
        }
    }
}

public sealed class LessonWalks0 : LessonWalks<LessonWalks0>, ILot
{
    public static int Number => 0;
}

public sealed class LessonWalks1 : LessonWalks<LessonWalks1>, ILot
{
    public static int Number => 1;
}

public sealed class LessonWalks2 : LessonWalks<LessonWalks2>, ILot
{
    public static int Number => 2;
}

public sealed class LessonWalks3 : LessonWalks<LessonWalks3>, ILot
{
    public static int Number => 3;
}

public sealed class LessonWalks4 : LessonWalks<LessonWalks4>, ILot
{
    public static int Number => 4;
}

public sealed class LessonWalks5 : LessonWalks<LessonWalks5>, ILot
{
    public static int Number => 5;
}

public sealed class LessonWalks6 : LessonWalks<LessonWalks6>, ILot
{
    public static int Number => 6;
}

public sealed class LessonWalks7 : LessonWalks<LessonWalks7>, ILot
{
    public static int Number => 7;
}
