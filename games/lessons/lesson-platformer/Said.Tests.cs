using Classes;
using Collectables;
using Kelmo.Games.LessonPlatformer;
using Npc;
using PlayerScripts;

namespace Kelmo.Tests.Games;

/// <summary>What is said and asked, and the files in which it stands.</summary>
public sealed class LessonPlatformerSaid
{
    static readonly System.Numerics.Vector2 middle = new(0, 60);

    static readonly string[] good = new GameFiles(LessonPlatformer.Folder).Lines("lessons/24.txt");

    public static TheoryData<string, string, string> Mistakes => new()
    {
        { "lands: Meadow, Forest", "lands: Medow, Forest", "No land \"Medow\"" },
        { "lands: Meadow, Forest", "lands: Meadow (lava), Forest", "No ground \"lava\"" },
        { "skills: throw, leap, wait", "skills: throw, leap, dance", "nobody can \"dance\"" },
        { "skills: throw, leap, wait", "skills: throw, leap", "3 skills" },
        { "looks: roll Boulder, fly Owl", "looks: roll Boulder, fly Dragon", "Dragon" },
        { "looks: roll Boulder, fly Owl", "looks: swim Owl", "swim" },
        { "Dog = ", "Dogg = ", "Nobody is called Dogg" },
        { "? How well", "? How good", "the same" },
        { "? Why did Jesus come?", "? How well does Jesus know his sheep?", "twice" },
        { "? How well does Jesus know his sheep?", "", "asks 1 for 6 and 7 years, and 0 for 8 and 9" },
        { "? How well does Jesus know his sheep?", "? Who knows your name?", "6 and 7" },
        { "Woof! I can", "Woof! The sheepdog can", "\"I\"" },
        { "Woof! I can smell a wolf.", "Woof! I can smell a wolf, and he is really very, very near.", "letters" },
        { "Woof! I can smell a wolf. |", "Woof! I can smell a wolf.", "three languages" },
        { "Kiro: Will you", "Kirro: Will you", "nobody is called Kirro" },
    };

    /// <summary>Who writes a lesson is told where the mistake is.</summary>
    [Theory, MemberData(nameof(Mistakes))]
    public void A_mistake_is_told_with_file_and_line(string right, string wrong, string told)
    {
        using var world = new World();
        string[] lines = [.. good];
        int line = Array.FindIndex(lines, it => it.Contains(right));
        lines[line] = lines[line].Replace(right, wrong);
        string fault = Assert.Throws<FormatException>(() => new LessonReader(24, "lessons/24.txt").Read(lines)).Message;
        Assert.Contains(told, fault);
        Assert.Matches(@"^lessons/24\.txt, line \d+: ", fault);
        if (wrong != "") Assert.Contains($"line {line + 1}:", fault);
    }

    [Theory, InlineData(1, null, 0), InlineData(3, 0, 1), InlineData(24, 3, 4), InlineData(50, 5, 6), InlineData(51, null, 6)]
    public void A_piece_of_the_armour_is_won_from_lesson_3_to_50(int lesson, int? won, int all)
    {
        var equipment = new Equipment(lesson);
        Assert.Equal((won, all), (equipment.Won, Enumerable.Range(0, Equipment.Count).Count(equipment.Has)));
    }

    /// <summary>The view counts in places, and a hop in units of the screen: taken for places, they would lead out of sight.</summary>
    [Fact]
    public void An_answer_hops_a_little_while_it_is_read_aloud()
    {
        using Play play = LessonPlatformerTests.Open(24);
        play.Until(() => NpcDialogue.instance?.Right is not null, seconds: 90, meanwhile: play.Fairly);
        SceneObject place = NpcDialogue.instance!.Right!.Card.Parent!;
        float highest = 0;
        for (int i = 0; i < 600; i++)
        {
            play.Frame();
            highest = MathF.Max(highest, place.Y);
        }
        Assert.InRange(highest, 5, 40);
        Assert.Equal(0, place.Y, 0.1f);
    }

    /// <summary>Who can't read sees that he may press them, and not which one is right.</summary>
    [Fact]
    public void Both_answers_hop_together_until_one_is_given()
    {
        using Play play = LessonPlatformerTests.Open(24);
        play.Until(() => Scenes.Find("Shown") is not null, seconds: 90, meanwhile: () =>
        {
            if (NpcDialogue.instance?.Right is null) play.Fairly();
            else play.Frame();
        });
        play.Wait(0.25f);
        float[] raised = [.. Scenes.Find("Answers")!.Children.OfType<AnswerButton>().Select(it => it.Card.Nudge.Y)];
        Assert.True(raised[0] > 0 && raised[0] == raised[1]);
        play.Tap(NpcDialogue.instance!.Right!.Card);
        play.Frame();
        Assert.Null(Scenes.Find("Shown"));
    }

    [Fact]
    public void Neighbours_have_another_word()
    {
        using var world = new World();
        string[] words = [.. Enumerable.Range(1, 52).Select(VirtueWord.Of)];
        Assert.DoesNotContain(words.Zip(words.Skip(1)), it => it.First == it.Second);
    }

    /// <summary>David asks twice: a tap that is quicker than the talk itself must not leave him waiting for ever.</summary>
    [Fact]
    public void Answers_are_kept_in_their_order_and_an_early_tap_leads_on()
    {
        using Play play = Begin();
        bool[] right = [true, false, true, true];
        for (int i = 0; i < right.Length; i++)
        {
            int person = Math.Min(i, 2);
            if (i < 3) play.Find<PlayerCollider>().Object.WorldPosition = PersonAt(person).Object.WorldPosition;
            NpcDialogue talk = play.Find<NpcDialogue>();
            play.Until(() => talk.Right is not null, seconds: 30, meanwhile: () => play.Tap(middle));
            Classes.AnswerButton answer = Scenes.Find("Answers")!.Children.Cast<Classes.AnswerButton>().First(it => it.correctAnswer == right[i]);
            play.Tap(answer.Card);
            play.Until(() => !talk.isAnswering, seconds: 5);
            if (i != 2) play.Until(() => !talk.dialogueStarted, seconds: 30, meanwhile: () => play.Tap(middle));
        }
        Assert.Equal([1, 0, 1, 1, 0, 0, 0, 0, 0, 0], play.Find<ReportCard>().GetCurrentClass(24)!);
        Assert.True(Scenes.Find("Input")!.IsActive);
    }

    /// <summary>From eight years on nobody reads them aloud unasked.</summary>
    [Fact]
    public void An_answer_is_silent_until_its_loudspeaker_is_pressed()
    {
        using Play play = Begin();
        play.Find<PlayerCollider>().Object.WorldPosition = PersonAt(0).Object.WorldPosition;
        NpcDialogue talk = play.Find<NpcDialogue>();
        play.Until(() => talk.Right is not null, seconds: 30, meanwhile: () => play.Tap(middle));
        AnswerButton answer = talk.Right!;
        Assert.False(answer.IsSpeaking);
        play.Tap(answer.Child("Read aloud")!);
        Assert.True(answer.IsSpeaking);
    }

    /// <summary>The word hangs right behind the second person, who was interrupted by it.</summary>
    [Fact]
    public void The_word_is_said_when_nobody_calls_after_Kiro_any_more()
    {
        using Play play = Begin();
        NpcDialogue talk = play.Find<NpcDialogue>();
        talk.CallAfter(PersonAt(1), PersonAt(1).Person.Lines[^1]);
        SceneObject word = play.Find<BT_CoinsMaster>().Object;
        foreach (SceneObject letter in word.Children) letter.Active = false;
        play.Until(() => word.Get<SpokenText>().IsSpeaking, seconds: 15);
        Assert.False(talk.IsCalled);
    }

    static NpcScript PersonAt(int place) => Scenes.FindAll<NpcScript>().First(it => it.myAttributes.npcId == place);

    /// <summary>Lesson 24, when Kiro may run.</summary>
    static Play Begin()
    {
        Play play = Play.Game(LessonPlatformer.Folder);
        AppController.SELECTED_WEEK = (AppConstants.Theme)24;
        AppController.USER_AGE = 4;
        Scenes.Load("Aula 24");
        play.Until(() => Scenes.Find<PlayerCollider>() is { gameStarted: true }, seconds: 30, meanwhile: play.Fairly);
        return play;
    }
}

/// <summary>Older editions read this file, so each byte counts.</summary>
public sealed class LessonPlatformerReportCard : IDisposable
{
    readonly World world = new();
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-report").FullName;

    public LessonPlatformerReportCard() => UserFiles.KeepIn(folder);

    string File => Path.Combine(folder, ReportCard.FileName);

    public void Dispose()
    {
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Each_answer_is_written_as_older_editions_read_it()
    {
        Assert.Equal(new int[10], Open().GetCurrentClass(1)!);
        ReportCard card = Open();
        card.Keep(2, 0, true);
        card.Keep(2, 1, false);
        card.Keep(2, 2, true);
        byte[] all = System.IO.File.ReadAllBytes(File);
        Assert.Equal(3536, all.Length);
        string answers = "01000000" + "00000000" + "01000000" + string.Concat(Enumerable.Repeat("00000000", 7));
        Assert.Equal("0001000000FFFFFFFF01000000000000000F010000000A00000008" + answers + "0B", Convert.ToHexString(all, 68, 68));
        Assert.Equal([1, 0, 1, 0, 0, 0, 0, 0, 0, 0], Open().GetCurrentClass(2)!);
        Assert.Null(card.GetCurrentClass(0));
        Assert.Null(card.GetCurrentClass(53));
    }

    [Theory, InlineData(0), InlineData(100), InlineData(3535)]
    public void A_damaged_one_is_kept_aside(int length)
    {
        byte[] damaged = new byte[length];
        System.IO.File.WriteAllBytes(File, damaged);
        Open().Keep(1, 0, true);
        Assert.Equal(damaged, System.IO.File.ReadAllBytes(File + ".damaged-1"));
        Assert.Equal(1, Open().GetCurrentClass(1)![0]);
    }

    /// <summary>Two children play two lessons at the same time, in two copies of the program.</summary>
    [Fact]
    public void What_another_copy_has_stored_meanwhile_stays()
    {
        ReportCard one = Open(), other = Open();
        one.Keep(5, 0, true);
        other.Keep(24, 1, true);
        one.Keep(5, 1, true);
        ReportCard later = Open();
        Assert.Equal((1, 1, 1), (later.GetCurrentClass(5)![0], later.GetCurrentClass(5)![1], later.GetCurrentClass(24)![1]));
    }

    /// <summary>Killed while writing, the program leaves the old one whole.</summary>
    [Fact]
    public void A_write_that_breaks_off_changes_nothing()
    {
        Open().Keep(7, 3, true);
        Directory.CreateDirectory($"{File}.{Environment.ProcessId}.new");       // nothing can be written there
        Open().Keep(7, 3, false);
        Assert.Equal(1, Open().GetCurrentClass(7)![3]);
    }

    ReportCard Open()
    {
        var card = new ReportCard();
        world.Scenes.Open(new SceneList("lesson-platformer") { { "Card", scene => scene.Add(new SceneObject("Card") { card }) } });
        world.Step();
        return card;
    }
}
