using Kelmo.Films;
using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>"apostles": all twelve stand around Jesus. With the talk's end the lesson ends.</summary>
sealed class TwelveApostleCinematic : CinematicBase
{
    const int InRow = 6;

    readonly SceneObject apostlesTransform;
    readonly List<Person> all = [];

    public TwelveApostleCinematic(Stage stage) : base(stage)
    {
        apostlesTransform = stage.Actor("Jesus", stage.At('1', 7), Gesture.Welcome);
        IEnumerable<string> twelve = Enumerable.Range(1, Cast.Disciples.Count).Select(i => $"Disciples {i}");
        string[] others = [.. twelve.Where(it => Wardrobe.Somebody(it) != Wardrobe.Somebody(stage.Who))];
        foreach (var (i, who) in others.Index())
        {
            bool isBehind = i >= InRow;
            float aside = (i % InRow - (InRow - 1) / 2f) * 1.75f;
            Vector2 place = isBehind ? new(aside + 0.9f, 0.5f) : new(aside + MathF.Sign(aside) * 0.4f, 0);
            all.Add(stage.Actor(who, apostlesTransform.Position + place, order: Stage.Ashore - (isBehind ? 2 : 0), also: [Gesture.Cheer]));
        }
    }

    protected override void OnFirstFrame() => Stage.WhenKiroComes(() => Run(ShowApostles()));

    IEnumerator<Wait> ShowApostles()
    {
        ShowControls(false);
        yield return Wait.Seconds(1);
        Stage.Gaze.Follow(apostlesTransform, aside: -1.6f);
        Stage.Npc.StartNpc();
    }

    protected override IEnumerator<Wait> Tell()
    {
        foreach (Person it in all) it.View.Do(Gesture.Cheer);
        yield return EndOfTalk();
        ShowControls(false);
        yield return Wait.Seconds(1.5f);
        LessonEvents.LessonEnds.Raise();
    }
}
