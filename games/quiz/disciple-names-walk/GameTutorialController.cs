/*
 * Builds the three help pages laid over the game and hands them to one PagesOverGame, which each
 * page also gets as an argument. Walk is a little tale that starts over by itself, Spell has a
 * stone carried to its gap, and Ask is a picture with a pointing hand. The pages use the game's
 * own stones, bubbles and gestures, so they change along with it.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Three pages: Jesus comes to a friend, his name is spelled, and who doesn't know it asks him.</summary>
static class GameTutorialController
{
    public const string SceneName = "GameTutorialScene";

    const float Ground = -104;

    public static void Build(Scene scene)
    {
        var tutorial = new PagesOverGame();
        // The same panels are set here and added to the canvas below, so a new page needs only an
        // entry in this list.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("walk"), Walk()),
            new TutorialPage(tutorial, Texts.Get("spell"), Spell()),
            new TutorialPage(tutorial, Texts.Get("ask"), Ask()),
        ];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { tutorial }, tutorial.m_panels });
    }

    /// <summary>Two walk with Jesus already. The next one's name is laid, stone by stone, and he comes along too.</summary>
    static SceneObject Walk()
    {
        // People in the row stand about 70 apart and the last is at -142, so -212 is the next free
        // place. It is counted within the row and needs the row's own x added.
        const float Size = 0.82f, Step = 40, EndOfRow = -212;
        var row = new SceneObject("Row");
        foreach (var (who, x) in new[] { (Cast.Peter, -142f), (Cast.Andrew, -72), (Cast.Jesus, 14) })
            row.Add(new Person(who, at: (x, Ground), scale: Size, Gesture.Walk, facesLeft: false));
        // Has no place yet: Tell puts him there at the start of each round.
        var friend = new Person(Cast.John, at: default, scale: Size, Gesture.Wave, [Gesture.Walk, Gesture.Cheer], facesLeft: true);
        SceneObject[] stones = [.. Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Stone(' '), at: ((i - 1.5f) * Step, 0), scale: 0.41f))];
        var name = new SceneObject("Name", at: (216, 92)) { new Prop(Pictures.Bubble(184, 50, 0)), stones };
        return TutorialPage.Window(Land(), friend, row, name, new SceneObject("Tale") { new Retold(Tell) });

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                // A round begins by undoing what the last one changed: bubble, stones, positions,
                // and the way the friend looks. Anything new that Tell moves or hides must be set
                // back here too.
                name.Active = false;
                foreach (SceneObject stone in stones) stone.Active = false;
                (row.Position, friend.Position) = (new(-170, 0), new(216, Ground));
                (friend.View.FacesLeft, friend.Order) = (true, 0);
                friend.View.Do(Gesture.Wave);
                row.SlideTo(new Vector2(40, 0), 2, Ease.Linear);
                // A slide runs on while the tale continues, so the wait has to last as long as the
                // slide before it. Change both together, or the next move starts too early or
                // late.
                yield return Wait.Seconds(2);
                name.Active = true;
                // Four stones at 0.35 seconds each take 1.4, which makes a whole round 8 seconds.
                foreach (SceneObject stone in stones)
                {
                    yield return Wait.Seconds(0.35f);
                    stone.Active = true;
                    stone.PunchScale(new Vector2(0.2f), 0.3f, vibrato: 3);
                }
                friend.View.Do(Gesture.Cheer);
                yield return Wait.Seconds(0.8f);
                name.Active = false;
                friend.View.Do(Gesture.Walk);
                // The row has stopped at 40, so its free place is now at -212 + 40 = -172.
                friend.SlideTo(new Vector2(EndOfRow + 40, Ground), 1.2f, Ease.Linear);
                yield return Wait.Seconds(1.2f);
                friend.View.FacesLeft = false;
                // He turns, then goes 300 in 2.6 seconds, just as the row does from 40 to 340.
                // With equal way, time and easing the gap between them stays the same.
                friend.SlideTo(new Vector2(EndOfRow + 340, Ground), 2.6f, Ease.Linear);
                row.SlideTo(new Vector2(340, 0), 2.6f, Ease.Linear);
                yield return Wait.Seconds(2.6f);
            }
        }
    }

    /// <summary>Kiro isn't one of the twelve: his name gives nothing away.</summary>
    static SceneObject Spell()
    {
        const string Name = "KIRO";
        const int Missing = 2;
        const float Step = 92, Left = -120, Row = 62, Below = -70;
        // The bubble is centred on the four boxes: they run from -120 to 156, and -120 + 1.5 * 92
        // = 18 is their middle.
        var boxes = new SceneObject("Boxes", at: (0, Row)) { new Prop(Pictures.Bubble(410, 104, -170), at: (Left + 1.5f * Step, 0)) };
        for (int i = 0; i < Name.Length; i++)
            boxes.Add(new Prop(i == Missing ? Tiles.Place() : Pictures.Stone(Name[i]), at: (Left + i * Step, 0), scale: 0.92f));
        // The gap is at index 2, so this shows a faint R at x = 64. Boxes already stands at Row,
        // which is why its children have y 0.
        boxes.Add(new SceneObject("Wanted", at: (Left + Missing * Step, 0)) { new Label(Name[Missing..(Missing + 1)], LetterRow.Faint) });
        // Not a child of boxes, so its goal names Row itself: it goes from (-28, -70) to (64, 62).
        var stone = new Prop(Pictures.Stone(Name[Missing]), at: (Left + Step, Below));
        return TutorialPage.Window(
            Land(),
            new Person(Cast.Kiro, at: (-285, Ground - 20), scale: 0.95f, DiscipuloBehaviour.Asks, facesLeft: false),
            boxes,
            new Prop(Pictures.Stone('A'), at: (Left + 3 * Step, Below)),
            TutorialPage.Carry(stone, new(Left + Missing * Step, Row)));
    }

    /// <summary>Who is asked tells what he has done: this one walked on the water.</summary>
    static SceneObject Ask() => TutorialPage.Window(Land(),
        new Prop(RoundButton.Look(Icon.Bulb, Plum), at: (-272, 10), scale: 1.2f),
        TutorialPage.LeadsTo((-118, 10)),
        new Person(Cast.Peter, at: (30, Ground), scale: 1.05f, DiscipuloBehaviour.Asks, facesLeft: false),
        new SceneObject("Told", at: (232, 50), scale: 0.8f) { new Prop(Pictures.Bubble(230, 168, -90)), new Prop(Memories.All[0]) },
        new SceneObject("Hand") { new PointingHand(new Vector2(-240, -36)) });

    /// <summary>
    /// Each page gets an object of its own, all showing the same picture.
    /// </summary>
    static Prop Land() => new(Shore.Still, at: (0, 50), scale: 0.7f);
}
