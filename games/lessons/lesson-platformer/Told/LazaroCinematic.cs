using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Cinematics;

/// <summary>"Lazarus": he comes out of his tomb; and with the talk's end the lesson ends.</summary>
sealed class LazaroCinematic : CinematicBase
{
    /// <summary>All are seen, from Kiro to the stone that was rolled away.</summary>
    const float Large = 2.1f, Aside = -3.4f;

    static readonly Picture closed = Pen.Draw(Things.ClosedTomb), open = Pen.Draw(Things.OpenTomb);

    static readonly AudioClip ressurectionMusic = Sounds.Music("praise", new Dress(Shift: -2, Lead: "harp")), rolls = Sounds.Effect("stone-slide");

    readonly SceneObject tomb;
    readonly Person lazaro, marta, jesus;

    public LazaroCinematic(Stage stage) : base(stage)
    {
        tomb = stage.Thing(closed, stage.At('b', -1.7f), Large, Stage.Ashore - 2);
        lazaro = stage.Actor("Lazarus in linen", tomb.Position, facesLeft: true, also: [Gesture.Walk, Gesture.Glad]);
        lazaro.Active = false;
        marta = stage.Actor("Martha", stage.At('1', 1.7f), Gesture.Sorry, also: [Gesture.Cheer]);
        jesus = stage.Actor("Jesus", stage.At('1', 3.6f), Gesture.Sorry, also: [Gesture.Welcome]);
    }

    protected override IEnumerator<Wait> Tell()
    {
        BT_AudioHandler.instance?.PlayMusic(ressurectionMusic, Loop: true);
        Stage.Gaze.Follow(tomb, Aside);
        jesus.View.Do(Gesture.Welcome);
        yield return Wait.Seconds(2);                                  // his words are over
        ShowPaper(false);
        rolls.Play();
        tomb.Get<Image>().Picture = open;
        lazaro.Active = true;
        yield return Wait.Seconds(1);
        lazaro.View.WalkTo(lazaro.Position - new Vector2(2, 0), 2.4f).Then(() => lazaro.View.Do(Gesture.Glad));
        yield return Wait.Seconds(3);
        marta.View.Do(Gesture.Cheer);
        Stage.Npc.Object.Find<FigureView>()?.Do(Gesture.Glad);
        ShowPaper(true);

        yield return NextMoment();
        yield return EndOfTalk();
        ShowControls(false);
        Stage.Gaze.IsWide = true;                                     // the view stays as it is
        Stage.Npc.Object.Find<FigureView>()?.Do(Gesture.Cheer);
        yield return Wait.Seconds(1.5f);
        LessonEvents.LessonEnds.Raise();
    }
}
