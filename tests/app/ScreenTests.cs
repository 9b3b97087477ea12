/*
 * Walks once in each of three languages from the first screen past the parents' forms, the ages,
 * the map, the profile and the banner of each theme to the selection of games. At each stop Look
 * or the loop over the themes asks Layout for faults that last, and none may be found. What opens
 * over a screen is closed again with Escape and given half a second, because the next tap needs
 * the screen beneath.
 */
using Kelmo.Tests.Games;

namespace Kelmo.Tests.App;

/// <summary>The screens around the games, looked at in each language as a family comes past them.</summary>
public sealed class ScreenTests
{
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Nothing_is_cut_off_on_the_way_to_a_game(LocalizationLanguage language)
    {
        using Play play = Play.Start(language);
        Look();
        play.Tap("Parents");
        Look();
        foreach (string form in new[] { "log-in", "sign-up", "forgot-password", "have-code" })
        {
            play.Tap(form);
            Look();
            play.Press(Key.Escape);
            play.Wait(0.5f);
        }
        play.Press(Key.Escape);
        play.Wait(0.5f);
        play.Tap("Enter");
        play.Until(() => play.CanTap("Age 4"), seconds: 3);
        Look();
        play.Tap("Parents");
        // From the first screen the same button led straight to the forms; here the gate comes
        // first.
        play.PassGate();
        Look();
        play.Press(Key.Escape);
        play.Wait(0.5f);
        play.Tap("Age 4");
        play.Until(() => play.Scene == "ThemeSelection" && FadeController.Alpha == 0, seconds: 3);
        play.Tap("Profile");
        Look();
        play.Tap("For parents");
        play.PassGate();
        Look();
        play.Press(Key.Escape);
        play.Wait(0.5f);
        foreach (ThemeRow theme in Themes.All)
        {
            // The banner is opened for the selected theme without a tap on the map, so no theme
            // has to be scrolled into view. The selection must therefore be set before Open.
            AppController.SELECTED_WEEK = theme.Theme;
            ThemeBanner.Open();
            play.Wait(0.5f);
            Assert.Empty(Layout.LastingFaults(play));
            Assert.True(
                play.CanTap("Play") && !Layout.OnScreen(play.Find<ThemeBanner>()._title).IntersectsWith(Layout.OnScreen(Scenes.Find("Play")!.Find<Visual>()!)),
                $"\"{theme.Title.Now}\" lies on the button");
            ThemeBanner.Close();
        }
        play.Tap("Theme 1");
        Look();
        play.Tap("Play");
        play.Until(() => play.Scene == "GameSelection", seconds: 3);
        Look();

        void Look()
        {
            // A second lets the screen come to rest before it is judged.
            play.Wait(1);
            Assert.Empty(Layout.LastingFaults(play));
        }
    }
}
