using Npc;

namespace Cinematics;

/// <summary>"rich man": the view comes near when Jesus speaks with the rich young man, who goes away sad.</summary>
sealed class RichKidCinematic : CinematicBase
{
    const float vCamCinematic = 0.18f;

    static readonly Gesture sadly = Gesture.Walk with { Mood = Mood.Sad };

    static readonly Gesture[] moods = [Gesture.Think, Gesture.Sad, sadly];

    readonly Person jesus, npcRichKid;
    readonly NpcCharacter leaves = new() { velocity = 1.2f, gait = sadly };

    public RichKidCinematic(Stage stage) : base(stage)
    {
        jesus = stage.Actor("Jesus", stage.At('1', 2.6f), also: [Gesture.Welcome, Gesture.Point]);
        npcRichKid = stage.Actor("Rich young man", stage.At('1', 5), facesLeft: true, also: moods);
        npcRichKid.Add(leaves);
    }

    protected override void OnFirstFrame() => Stage.WhenKiroComes(() => Run(OpenCinematic()));

    IEnumerator<Wait> OpenCinematic()
    {
        ShowControls(false);
        Stage.Gaze.Follow(jesus, aside: -0.8f);
        Stage.Gaze.Zoom = vCamCinematic;
        yield return Wait.Seconds(1);
        Stage.Npc.StartNpc();
    }

    protected override IEnumerator<Wait> Tell()
    {
        const float JesusSpeaks = 9;
        jesus.View.Do(Gesture.Welcome);
        foreach (Gesture mood in moods.Take(2))
        {
            yield return Wait.Seconds(JesusSpeaks / 3);
            npcRichKid.View.Do(mood);
        }
        yield return Wait.Seconds(JesusSpeaks / 3);
        yield return Flash(() => jesus.Active = false);
        yield return NextLine();                                      // he is seen while somebody speaks of him
        leaves.StartNpc();
        Stage.Npc.Object.Find<FigureView>()?.Do(Gesture.Sorry);
        yield return Wait.Seconds(3);
        Stage.Gaze.Zoom = 0;
        Stage.Gaze.Follow(null);
    }
}
