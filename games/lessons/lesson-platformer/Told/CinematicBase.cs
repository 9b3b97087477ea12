using Kelmo.Games.LessonPlatformer;
using Managers;
using Npc;

namespace Cinematics;

/// <summary>
/// A scene in the middle of a talk. It is told from top to bottom: <c>yield return NextMoment()</c> lets the talk go on until the next
/// line with which the scene does, too. While something happens, no tap leads on.
/// </summary>
abstract class CinematicBase(Stage stage) : Component
{
    const float WhiteSeconds = 0.7f;

    int called, begun;

    protected Stage Stage => stage;

    /// <summary>What the lesson writes on the screen with the moment that is told.</summary>
    protected Term? Words { get; private set; }

    public void CallCinematic(Cue cue)
    {
        called++;
        Words = cue.Words;
        if (called == 1) Run(Play());
    }

    protected abstract IEnumerator<Wait> Tell();

    protected Wait NextMoment() => Run(Rest(() => called > begun, begins: true));

    /// <summary>The talk has gone on, or is over.</summary>
    protected Wait NextLine()
    {
        int now = NpcDialogue.instance!.currentSentenceId;
        return Run(Rest(() => NpcDialogue.instance!.currentSentenceId != now));
    }

    protected Wait EndOfTalk() => Run(Rest(() => !NpcDialogue.instance!.dialogueStarted));

    /// <summary>All is white for a moment, in which somebody changes his place.</summary>
    protected Wait Flash(Action change) => Run(White(change));

    /// <summary>The words go, so that one sees everything; or they come back.</summary>
    protected static void ShowPaper(bool isShown) => CanvasAssistent.instance!.questionDescriptionPanel.Active = isShown;

    protected static void ShowControls(bool isShown) => CanvasAssistent.instance!.inputPanel.Active = isShown;

    IEnumerator<Wait> Play()
    {
        LetTap(false);
        begun = 1;
        IEnumerator<Wait> story = Tell();
        while (story.MoveNext()) yield return story.Current;
        LetTap(true);
    }

    IEnumerator<Wait> Rest(Func<bool> until, bool begins = false)
    {
        LetTap(true);
        yield return Wait.Until(until);
        if (begins) begun++;
        LetTap(false);
    }

    IEnumerator<Wait> White(Action change)
    {
        stage.White.FadeTo(1, WhiteSeconds * 0.6f);
        yield return Wait.Seconds(WhiteSeconds);
        change();
        stage.White.FadeTo(0, WhiteSeconds);
    }

    static void LetTap(bool leadsOn)
    {
        if (NpcDialogue.instance is not NpcDialogue talk) return;
        talk.canSkipSentence = leadsOn;
        if (!talk.isAnswering && Scenes.Find("Talk")?.Child("Next") is SceneObject next) next.Active = leadsOn;
    }
}
