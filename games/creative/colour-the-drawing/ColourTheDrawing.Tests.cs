namespace Kelmo.Games.ColourTheDrawing;

public sealed class ColourTheDrawingTests
{
    static ACERTEASCORES_LevelController Level => Scenes.Find<ACERTEASCORES_LevelController>()!;

    [Fact]
    public void Fifteen_pictures_in_three_levels_lead_to_the_party()
    {
        using Play play = Begin();
        foreach (var (level, drops) in new[] { (0, 3), (1, 4), (2, 5) })
        {
            play.Until(() => Level.indexLevel == level && Level.canPickColor, seconds: 60, meanwhile: play.Fairly);
            Assert.Equal(drops, Level.Drops.Count());
        }
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 60, meanwhile: play.Fairly);
        Assert.False(Level?.HasErred ?? false);
    }

    [Fact]
    public void A_wrong_drop_changes_nothing_and_one_that_is_taken_away_again_is_not_judged()
    {
        using Play play = Begin();
        ColourDrop wrong = (ColourDrop)Level.Drops.First(drop => !Level.IsRight(drop)), right = Level.Right;
        play.Down(right.WorldPosition);
        play.Frame();
        play.Move(Level.picture.WorldPosition);
        play.Wait(0.5f);
        play.Move(new Vector2(-560, 0));
        play.Frame();
        play.Up();
        play.Wait(1);
        Assert.True(play.Sees("What color is the sun?"));
        play.Drag(wrong, Level.picture);
        Assert.True(Level is { HasErred: true, canPickColor: true });
        Assert.Equal(right, Level.Right);
        play.Drag(right, Level.picture);                              // at once, while the wrong one still falls
        play.Until(() => play.Sees("What color is the frog?"), seconds: 4);
    }

    [Fact]
    public void A_new_try_begins_with_the_first_level()
    {
        using Play play = Begin();
        play.Until(() => Level.indexLevel == 1 && Level.canPickColor, seconds: 60, meanwhile: play.Fairly);
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Restart");
        play.Until(() => play.Sees("What color is the sun?"), seconds: 10);
        Assert.Equal(0, Level.indexLevel);
    }

    [Fact]
    public void Each_week_has_fifteen_pictures_of_which_the_story_s_own_come_first()
    {
        using Play play = Open(LocalizationLanguage.English);
        foreach (ThemeRow week in Themes.All)
        {
            AppController.SELECTED_WEEK = week.Theme;
            string[] pictures = [.. ACERTEASCORES_LevelSettings.Read().SelectMany(level => level.pictures)];
            Assert.Equal(15, pictures.Distinct().Count());
            Assert.All(pictures, picture => Assert.EndsWith("?", Texts.Get(picture)));
        }
        AppController.SELECTED_WEEK = AppConstants.Theme.jonas;
        Assert.Equal(["Sun with rays", "Palm", "Crab", "Star", "Frog", "Great fish"], ACERTEASCORES_LevelSettings.Read().SelectMany(level => level.pictures).Take(6));
    }

    /// <summary>In Portuguese the first question comes at once, in the others after an opening line.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese, false)]
    [InlineData(LocalizationLanguage.English, true)]
    [InlineData(LocalizationLanguage.Spanish, true)]
    public void A_level_is_opened_in_words(LocalizationLanguage language, bool isOpened)
    {
        using Play play = Open(language);
        play.Tap("Next");
        play.Wait(0.3f);
        Assert.Equal((isOpened, !isOpened), (play.Sees(Texts.Get("opening")), Level.canPickColor));
    }

    static Play Begin()
    {
        Play play = Open(LocalizationLanguage.English);
        play.Tap("Next");
        play.Until(() => Level.canPickColor, seconds: 8);
        return play;
    }

    static Play Open(LocalizationLanguage language)
    {
        Play play = Play.Game("colour-the-drawing", language);
        play.Tap("Play");
        play.Wait(6.5f);
        return play;
    }
}
