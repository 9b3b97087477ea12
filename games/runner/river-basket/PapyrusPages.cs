using Kelmo.Utils.Localization;

namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Lets a papyrus roll open and tells a story on it, page by page, aloud.</summary>
public abstract class PapyrusPages : Component
{
    const float Fade = 1;

    /// <summary>Carries the switch "Open". This and all that follows comes from the <see cref="Papyrus"/>.</summary>
    public Animator papirusAnim = null!;

    public SceneObject button = null!;
    public Label text = null!;
    public SpokenText voice = null!;

    /// <summary>One for each page.</summary>
    public IReadOnlyList<SceneObject> pictures = [];

    int index_;

    protected abstract IReadOnlyList<string> Pages { get; }

    public void NextText()
    {
        NM2_GameManager.instance.Click();
        if (index_ >= Pages.Count - 1) OnLastPage();
        else Show(++index_);
    }

    protected abstract void OnLastPage();

    protected override void OnFirstFrame()
    {
        Show(0);
        papirusAnim.SetBool("Open", true);
        button.Active = false;
        text.Object.Alpha = 0;
        text.Object.FadeTo(1, Fade).After(Fade / 2).Then(() => button.Active = true);
    }

    void Show(int page)
    {
        text.Text = voice.Text = Pages[page];
        for (int i = 0; i < pictures.Count; i++) pictures[i].Active = i == page;
    }
}

/// <summary>How the baby came to the river; then the tutorial.</summary>
public sealed class NM2_PapirusIntro : PapyrusPages
{
    public required List<string> introTextsPortuguese, introTextsEnglish, introTextsSpanish;

    protected override IReadOnlyList<string> Pages =>
        LocalizationText2021.GetCorrectListTextLocalized(introTextsPortuguese, introTextsEnglish, introTextsSpanish);

    protected override void OnLastPage() => NM2_UIController.instance.CloseIntro();
}

/// <summary>How the princess found him; then the end of the game.</summary>
public sealed class NM2_PapirusFinal : PapyrusPages
{
    public required List<string> finalTextsPortuguese, finalTextsEnglish, finalTextsSpanish;

    protected override IReadOnlyList<string> Pages =>
        LocalizationText2021.GetCorrectListTextLocalized(finalTextsPortuguese, finalTextsEnglish, finalTextsSpanish);

    protected override void OnLastPage() => NM2_GameManager.instance.FinishGame();
}
