using Dravon.UI;
using Kelmo.Utils.Localization;

namespace Kelmo.Tests.App;

public sealed class MissingVoiceTests
{
    [Fact]
    public void A_parent_reads_once_for_each_language_why_nothing_is_read_aloud()
    {
        using Play play = Play.Start(LocalizationLanguage.Portuguese);
        bool Tells(string words, bool canSpeak = false)
        {
            Scenes.Active.Add(new SceneObject("Voice") { new MissingVoice(() => true) { CanSpeak = () => Task.FromResult(canSpeak) } });
            play.Wait(4);
            if (!PopupModal._isOpen) return false;
            Assert.True(play.Sees(words));
            play.Tap("OK");
            play.Until(() => !PopupModal._isOpen, 2);
            return true;
        }
        Assert.False(Tells("", canSpeak: true));
        Assert.True(Tells("ler em voz alta"));
        Assert.False(Tells("ler em voz alta"));
        LocalizationManager.Instance.CurrentLanguage = LocalizationLanguage.English;
        Assert.True(Tells("read aloud"));
    }
}
