using Brotevo;
using TextWriter = Brotevo.TextWriter;

namespace Kelmo.Tests.Games;

/// <summary>What is counted, stored and typed.</summary>
public sealed class AdventureRuleTests
{
    /// <summary>Answers to a level that needs 20 points: + right, - wrong. Once it is reached, each answer counts as a level.</summary>
    [Theory]
    [InlineData("", 0, 1)]
    [InlineData("+", 10, 1)]
    [InlineData("-+", 10, 1)]
    [InlineData("++", 20, 2)]
    [InlineData("++-", 20, 3)]
    public void Right_answers_bring_experience_and_experience_a_new_level(string answers, float experience, int level)
    {
        using Play play = Level(out Probe manager);
        PlayerInfo.Kiro.XpToUp.RuntimeValue = 20;
        foreach (char answer in answers) manager.Answer(Brotevo.Question.QuestionTheme.AMOR, answer == '+');
        Assert.Equal((experience, level), (PlayerInfo.Kiro.CurrentXP.RuntimeValue, PlayerInfo.Kiro.Level.RuntimeValue));
    }

    [Fact]
    public void The_last_answer_to_each_virtue_is_stored()
    {
        using Play play = Level(out Probe manager);
        AppController.SELECTED_WEEK = AppConstants.Theme.obomsamaritano;
        manager.Answer(Brotevo.Question.QuestionTheme.RESPEITO, true);
        manager.Answer(Brotevo.Question.QuestionTheme.AMOR, false);
        manager.Answer(Brotevo.Question.QuestionTheme.FÉ, true);
        manager.Answer(Brotevo.Question.QuestionTheme.RESPEITO, false);
        manager.HandleFinishGame();
        string key = AppGradeManager.GetBaseKeyForInteractionGrade(7);
        Assert.Equal([1, 0, 0, 1, 1], new[] { "completed", "respeito", "amor", "fe", "dirty_score" }.Select(name => Preferences.GetInt(key + name, -1)));
        Assert.Equal(1, Preferences.GetFloat(key + "media"));
        play.Until(() => play.Scene == "LaboratorySelection", seconds: 1);
    }

    [Theory]
    [InlineData("abc", 3)]
    [InlineData("<b>ab</b>", 4)]                                      // a tag comes at one go
    [InlineData("", 0)]
    [InlineData("1 < 2", 5)]
    public void Texts_are_typed_letter_by_letter(string text, int steps)
    {
        using Play play = Level(out Probe manager);
        var label = new Label("", new TextStyle(20, Art.Pal.Cocoa));
        bool isWhole = false;
        TextWriter.WriteText(manager, label, text, TextWriter.Ticks, () => isWhole = true);
        Assert.Equal(steps > 0, TextWriter.Typing);
        Assert.Equal(steps > 0, World.Current.Mixer.Playing.Any(it => it.Clip == TextWriter.Ticks));
        play.Wait(MathF.Max(0, steps * 0.06f - 0.03f));
        Assert.Equal(text, label.Text);
        play.Wait(0.08f);
        Assert.True(isWhole && TextWriter.Complete);
    }

    /// <summary>A third person's "my" is plain only beside his own face.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_asks_is_seen_beside_his_question(bool isDrawn)
    {
        using Play play = Level(out Probe _);
        var face = Art.Ui.Badge("?");
        HudManager.Instance.HandleQuizQuestion(new Brotevo.Question { Description = "Who?", About = isDrawn ? Art.Ui.Star : null }, face, null);
        play.Wait(0.1f);
        Assert.Equal(isDrawn, Scenes.Find("Asker") is not null);
        Assert.Equal(isDrawn ? 84 : 104, Scenes.Find(isDrawn ? "Asker" : "About")!.Get<Image>().Bounds.Width);
    }

    [Fact]
    public void A_talk_tells_its_last_line_and_its_end()
    {
        var told = new List<string>();
        var talk = new Conversation { Dialogs = ["one", "two"] };
        talk.Initialize(told.Add, () => told.Add("end"), () => told.Add("last"));
        talk.Prior();
        talk.Next();
        talk.Next();
        Assert.Equal(["one", "one", "last", "two", "end"], told);
    }

    /// <summary>Taps on the light do nothing before; after the level the last words stay for seven seconds.</summary>
    [Fact]
    public void The_gate_opens_when_the_doctor_has_said_everything()
    {
        using Play play = Play.Game("adventure");
        BaseLaboratorySelection.Show(true);
        play.Wait(0.5f);
        play.Tap(Vector2.Zero);
        play.Wait(0.2f);
        play.Tap("Glass");
        play.Until(() => !play.CanTap("Next"), seconds: 10, meanwhile: play.ReadOn);
        play.Tap("Glass");                                            // the last line is still being typed
        play.Wait(4);
        Assert.Equal("LaboratorySelection", play.Scene);
        Assert.Null(Scenes.Find("Leap"));
        play.Tap("Glass");
        play.Until(() => play.Scene == Week.Chosen.Scene, seconds: 3);

        BaseLaboratorySelection.Show(false);
        play.Wait(0.5f);
        play.Until(() => !play.CanTap("Next"), seconds: 10, meanwhile: () => play.Tap("Next"));
        play.Wait(6.8f);
        Assert.Equal("LaboratorySelection", play.Scene);
        play.Until(() => play.Sees("Congratulations"), seconds: 1);
    }

    [Fact]
    public void The_doctor_shows_what_was_found_during_its_line()
    {
        Term[] talk = [.. "abcd".Select(letter => new Term($"{letter}", $"{letter}", $"{letter}"))];
        var file = new WeekFile("run", talk, talk, []) { Pictures = new() { ["sandals"] = "Sandals", ["things"] = "Armour" } };
        using Play play = Play.Game("adventure");
        BaseLaboratorySelection.Show(false);
        World.Current.Scenes.Shell.Add("Test", scene => LaboratoryScene.Build(scene, Week.All[2], file));
        Scenes.Load("Test");
        play.Wait(0.3f);
        var shown = new List<string>();
        for (int line = 0; line < talk.Length; line++)
        {
            shown.Add(string.Join('+', Scenes.Find("Found")!.Children.Where(it => it.Active).Select(it => it.Name)));
            if (line < talk.Length - 1) play.Tap("Next");
            play.Wait(0.3f);
        }
        Assert.Equal(["", "", "sandals", "things"], shown);
        Assert.Throws<FormatException>(() => LaboratoryScene.Build(new Scene("Test"), Week.All[2], file with { Pictures = [] }));
    }

    static Play Level(out Probe manager)
    {
        Play play = Play.Game("adventure");
        Probe probe = manager = new Probe();
        LevelMap map = Sign.Read(["[Test: Meadow, grass]", " @", "####################"]);
        World.Current.Scenes.Shell.Add("Test", scene => LevelScene.Build(scene, map, new WeekFile("run", [], [], []), probe));
        Scenes.Load("Test");
        play.Wait(0.1f);
        return play;
    }

    /// <summary>A week in which nobody asks but the test.</summary>
    sealed class Probe : UpdatedBaseGameManager
    {
        public void Answer(Brotevo.Question.QuestionTheme virtue, bool isRight)
        {
            CurrentQuestionTheme = virtue;
            AnswerQuestion(isRight);
        }
    }
}
