using Kelmo.Games.Generics;
using Kelmo.Utils.Localization;

namespace Kelmo.Games.RessurreicaoDeJesus;

public sealed class LetterBoxBridgeTests
{
    static RJ_UIController Ui => RJ_UIController.instance;

    static RJ_GameManager Manager => RJ_GameManager.instance;

    static RJ_Kiro Kiro => Scenes.Find<RJ_Kiro>()!;

    /// <summary>A child of six spells in her own language, sees a box only after a while, and then takes her time.</summary>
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
        var child = new FairPlayer { Thinks = 1.5f };
        play.Until(() => play.Scene == "Victory", seconds: 370, meanwhile: () => child.Play(play));
        play.Keep();
        play.Celebrate(seconds: 20);
    }

    static Play Begin(int luck = 1, LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("letter-box-bridge", language, luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && Manager.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        return play;
    }
}
