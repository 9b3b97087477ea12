namespace Kelmo.Games.RessurreicaoDeJesus;

public sealed class LetterBoxBridgeTests
{
    static RJ_UIController Ui => RJ_UIController.instance;

    static RJ_GameManager Manager => RJ_GameManager.instance;

    static RJ_Kiro Kiro => Scenes.Find<RJ_Kiro>()!;

    static RJ_BoxSpawner Spawner => Scenes.Find<RJ_BoxSpawner>()!;

    /// <summary>A child of six spells in her own language, and needs two seconds to find the letter.</summary>
    [Theory]
    [InlineData(1, LocalizationLanguage.Portuguese)]
    [InlineData(2, LocalizationLanguage.English)]
    [InlineData(3, LocalizationLanguage.Spanish)]
    [InlineData(4, LocalizationLanguage.Portuguese)]
    [InlineData(5, LocalizationLanguage.English)]
    [InlineData(6, LocalizationLanguage.Spanish)]
    public void A_slow_child_builds_both_bridges(int luck, LocalizationLanguage language)
    {
        using Play play = Begin(luck, language);
        var child = new FairPlayer { Thinks = 2 };
        play.Until(() => play.Scene == "Victory", seconds: 370, meanwhile: () => child.Play(play));
        play.Celebrate(seconds: 20);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_runs_about_blindly_loses_all_hearts(int luck)
    {
        using Play play = Begin(luck);
        float time = 0;
        play.Until(() => play.Sees(Texts.Get("life")), seconds: 240, meanwhile: () => play.Keep((time += Time.Delta) % 6 < 3 ? Key.Left : Key.Right));
        play.Keep();
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Manager.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        Assert.Equal((3, 0, 4, 0), (Ui.lives, Ui.quoteIndex, Ui.min, Ui.sec));
    }

    /// <summary>Who waits for red boxes to go, and takes whatever letter Kiro runs into.</summary>
    [Fact]
    public void Who_reads_no_letter_is_late_most_of_the_time() => Assert.InRange(Enumerable.Range(1, 12).Count(IsLate), 8, 12);

    static bool IsLate(int luck)
    {
        using Play play = Begin(luck);
        bool toTheRight = false;
        while (Manager.idLevel < 2 && Manager.isPlaying)
        {
            float x = Kiro.Object.X;
            if (x < Ui.Valley.Back(Manager.idLevel) + 8 || Kiro.carrying) toTheRight = true;
            else if (x > Ui.Valley.Start(Manager.idLevel) - 20) toTheRight = false;
            bool isBarred = Scenes.FindAll<RJ_Box>().Any(box => box.letter is null && MathF.Abs(box.Object.X - x) < 150 && box.Object.X > x == toTheRight);
            play.Keep(isBarred ? [] : [toTheRight ? Key.Right : Key.Left]);
            play.Frame();
        }
        return Manager.idLevel < 2;
    }

    /// <summary>The hand shows the way to the first letter and to the bridge, but never again which letter is right.</summary>
    [Fact]
    public void Who_only_follows_the_hand_is_late()
    {
        using Play play = Begin();
        PressHere help = play.Find<PressHere>();
        play.Press(Key.Right, 0.1f);                                  // with it the clock begins to run
        play.Until(() => play.Sees(Texts.Get("time")), seconds: 600, meanwhile: () => play.Keep(help.Shown is not SceneObject arrow ? [] : [arrow.X > 0 ? Key.Right : Key.Left]));
        Assert.Equal(0, Manager.idLevel);
        Assert.Equal("0:00", Ui.timer.Text);
    }

    [Fact]
    public void A_box_is_taken_when_it_has_landed_and_only_the_one_that_is_wanted()
    {
        using Play play = Begin(luck: 2);
        RJ_Box wrong = Drop("X"), right = Drop(Ui.getNextLetter());
        play.Wait(1.9f);
        Assert.False(Kiro.carrying);
        play.Wait(0.3f);
        Assert.True(Kiro.carrying);
        Assert.False(wrong.picked);
        RJ_Box another = Drop(Ui.getNextLetter());
        play.Wait(3.5f);
        Assert.False(another.picked);
        play.Wait(1);
        Assert.False(another.Alive());
        Assert.Equal(1, right.Object.Alpha);
        play.Until(() => Ui.quoteIndex == 1, seconds: 4, meanwhile: () => play.Keep(Key.Right));
        Assert.False(Kiro.carrying);
    }

    /// <summary>The seventh box, and every sixth after it; a red one in its turn puts it off.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void The_wanted_letter_never_keeps_a_child_waiting(int luck)
    {
        using Play play = Begin(luck);
        (Spawner.letters, Spawner.timeSpawn) = (["X"], 1.15f);
        var seen = new List<RJ_Box>();
        play.Until(() => seen.Count > 60, seconds: 80, meanwhile: () =>
        {
            Ui.Gain(1);
            foreach (RJ_Box box in Scenes.FindAll<RJ_Box>())
                if (!seen.Contains(box)) seen.Add(box);
        });
        int since = -1;                                               // the first comes one later
        foreach (RJ_Box box in seen)
        {
            since = box.letter == Ui.getNextLetter() ? 0 : since + 1;
            Assert.True(since < 6 || box.letter is null, $"{since} boxes without it");
        }
        Assert.InRange(seen.Count(box => box.letter is null), 4, 18);
    }

    /// <summary>Taken at the last moment, it is as good as new.</summary>
    [Fact]
    public void A_fading_box_can_still_be_taken()
    {
        using Play play = Begin();
        RJ_Box box = Drop(Ui.getNextLetter(), aside: -250);
        play.Wait(3.4f);
        Assert.InRange(box.Object.Alpha, 0.3f, 0.9f);
        play.Press(Key.Left, 0.6f);
        Assert.True(Kiro.carrying);
        play.Wait(1.5f);
        Assert.Equal(1, box.Object.Alpha);
    }

    [Fact]
    public void A_shock_holds_him_for_three_seconds_costs_a_heart_and_then_spares_him()
    {
        using Play play = Begin();
        Drop(letter: null);
        play.Until(() => Kiro.paralised, seconds: 2);
        float x = Kiro.Object.X;
        play.Press(Key.Left, 2.8f);
        Assert.Equal((x, 3, true), (Kiro.Object.X, Ui.lives, Kiro.View.FacesLeft));
        play.Wait(0.3f);
        Assert.Equal((true, true, 2), (Kiro.canMove, Kiro.paralised, Ui.lives));
        RJ_Box next = Drop(letter: null);
        play.Wait(1.7f);
        Assert.True(next.Alive());
        next.Object.Destroy();
        play.Wait(0.5f);
        Assert.False(Kiro.paralised);
    }

    /// <summary>The first bridge brings two minutes and all hearts; after the second one the clock stands still until the cave is reached.</summary>
    [Fact]
    public void Time_and_hearts_come_with_a_bridge()
    {
        using Play play = Begin();
        Spawner.timeSpawn = 1000;
        Ui.lives = 1;
        Ui.Gain(-210);
        Build(play);
        Assert.Equal((1, 3), (Manager.idLevel, Ui.lives));
        Assert.InRange(Ui.min * 60 + Ui.sec, 146, 150);
        play.Wait(1.6f);
        Assert.False(Ui.moving);
        Build(play);
        Ui.Gain(-1000);
        play.Wait(4);
        Assert.True(Manager.isPlaying);
        play.Until(() => play.Scene == "Victory", seconds: 3.5f, meanwhile: () => play.Keep(Key.Right));
    }

    /// <summary>For the Ú of "Jesús" no U comes by chance.</summary>
    [Fact]
    public void Beside_a_letter_with_an_accent_the_plain_one_stays_away()
    {
        using Play play = Begin(language: LocalizationLanguage.Spanish);
        for (int i = 0; i < 3; i++) Ui.addQuoteIndex();
        (Spawner.letters, Spawner.timeSpawn, Spawner.rightLetter) = (["U", "X"], 0.1f, 1000);
        play.Wait(10);                                                // those from before are gone
        HashSet<string?> seen = [.. Scenes.FindAll<RJ_Box>().Select(box => box.letter)];
        Assert.Equal(("Ú", true, false), (Ui.getNextLetter(), seen.Contains("X"), seen.Contains("U")));
    }

    static Play Begin(int luck = 1, LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("letter-box-bridge", language, luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && Manager.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        return play;
    }

    /// <summary>From so far beside Kiro's head; none falls by chance any more.</summary>
    static RJ_Box Drop(string? letter, float aside = 0)
    {
        Spawner.timeSpawn = 1000;
        SceneObject box = letter is null ? Spawner.redBox() : Spawner.box(letter);
        box.Position = new Vector2(Kiro.Object.X + aside, Spawner.spawner[0]);
        Spawner.Object.Add(box);
        return box.Get<RJ_Box>();
    }

    static void Build(Play play)
    {
        int stage = Manager.idLevel;
        while (Manager.idLevel == stage)
        {
            Ui.addQuoteIndex();
            play.Frame();
        }
    }
}
