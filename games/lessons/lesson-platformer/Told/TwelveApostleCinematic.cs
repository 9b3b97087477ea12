using Kelmo.Films;
using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>"apostles": all twelve stand around Jesus. With the talk's end the lesson ends.</summary>
sealed class TwelveApostleCinematic : CinematicBase
{
    const int InRow = 6;

    const float Apart = 1.45f;

    readonly SceneObject apostlesTransform;
    readonly List<Person> all = [];

    public TwelveApostleCinematic(Stage stage) : base(stage)
    {
        apostlesTransform = stage.Actor("Jesus", stage.At('1', 6.2f), Gesture.Welcome);
        IEnumerable<string> twelve = Enumerable.Range(1, Cast.Disciples.Count).Select(i => $"Disciples {i}");
        string[] others = [.. twelve.Where(it => Wardrobe.Somebody(it) != Wardrobe.Somebody(stage.Who))];
        foreach (var (i, who) in others.Index())
        {
            bool isBehind = i >= InRow;
            float number = i % InRow - InRow / 2;                     // he stands in the middle, and those behind between two heads
            float aside = isBehind ? number + (number < -1 ? 0.5f : 1.5f) : number < 0 ? number : number + 1;
            var place = new Vector2(aside * Apart, isBehind ? 1 : 0);
            all.Add(stage.Actor(who, apostlesTransform.Position + place, order: Stage.Ashore - (isBehind ? 2 : 0), also: [Gesture.Cheer]));
        }
    }

    protected override void OnFirstFrame() => Stage.WhenKiroComes(() => Run(ShowApostles()));

    IEnumerator<Wait> ShowApostles()
    {
        ShowControls(false);
        yield return Wait.Seconds(1);
        Stage.Gaze.Follow(apostlesTransform, aside: -2.5f);
        Stage.Npc.StartNpc();
    }

    protected override IEnumerator<Wait> Tell()
    {
        foreach (Person it in all) it.View.Do(Gesture.Cheer);
        yield return EndOfTalk();
        ShowControls(false);
        Stage.Gaze.IsWide = true;                                     // the view stays as it is
        yield return Wait.Seconds(1.5f);
        LessonEvents.LessonEnds.Raise();
    }
}
