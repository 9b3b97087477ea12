/*
 * Runs the program in Portuguese on a device that cannot speak and checks that the message about
 * reading aloud returns until it has been read, and then stays away for that language. Start hands
 * the same preferences to every run of a test, so a second run knows what the first one stored.
 * Read lets the message stand before it taps OK, and Speak changes the language behind the
 * parents' gate.
 */
using System.Text.Json.Nodes;
using Dravon.UI;

namespace Kelmo.Tests.App;

public sealed class MissingVoiceTests
{
    readonly PreferenceFile stored = new();

    /// <summary>The first screen leads on by itself as soon as it may, and the message waits for its reader.</summary>
    [Fact]
    public void A_parent_reads_once_for_each_language_why_nothing_is_read_aloud()
    {
        stored.Set("entered", JsonValue.Create(1));
        using (Play play = Start())
        {
            Read(play, "ler em voz alta");
            play.Until(() => play.CanTap("Age 4"), 5);
            Speak(play, "English");
            Read(play, "read aloud");
            Speak(play, "Português");
            // English and Portuguese have both been read by now, so going back to Portuguese must
            // open nothing.
            play.Wait(5);
            Assert.False(PopupModal._isOpen);
        }
        using Play again = Start();
        again.Until(() => again.CanTap("Age 4"), 5);
    }

    /// <summary>A child taps on at once, and closes the message or is led on to another screen.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_message_that_went_unread_comes_again(bool closes)
    {
        using (Play play = Start())
        {
            play.Wait(1);
            play.Tap("Enter");
            play.Until(() => play.Scene == "SelectAccount" && play.Sees("ler em voz alta"), 5);
            if (closes) play.Tap("OK");
            else Scenes.Load("MenuAndroid");
            play.Wait(1);
        }
        using Play again = Start();
        Read(again, "ler em voz alta");
    }

    Play Start() => Play.Start(LocalizationLanguage.Portuguese, () =>
    {
        World.Current.Preferences = stored;
        MissingVoice.CanSpeak = () => Task.FromResult(false);
    });

    static void Read(Play play, string words)
    {
        play.Until(() => play.Sees(words), 5);
        // These three seconds make the message count as read; closed at once, as in the test
        // above, it comes again.
        play.Wait(3);
        play.Tap("OK");
        play.Until(() => !PopupModal._isOpen, 2);
    }

    static void Speak(Play play, string language)
    {
        play.Tap("Parents");
        play.PassGate();
        play.Wait(1);
        play.Tap("language");
        play.Wait(0.5f);
        play.Tap(language);
    }
}
