/*
 * Fills a page of nine cards with small responses, and builds two longer scenes, one of rounds and
 * one of story pages. Build collects the contents of the cards from the methods below and leaves
 * the layout to Pieces.Show. In most cards a button and the thing it acts on are made together,
 * and the button's closure holds that thing. The flash and the verdict belong to no card: they lie
 * over the page, and the buttons reach them through captured variables.
 */
namespace Kelmo.Games.KitDemo;

/// <summary>Small answers to what a child does: something is counted, found, touched, called for, praised.</summary>
static class Moments
{
    /// <summary>
    /// Drawn once and shared, since a Picture can be shown by several objects: the apple serves
    /// both the tally and the guided lesson.
    /// </summary>
    static readonly Picture apple = Pen.Draw(pen => Things.Fruit(pen, Coral)), basket = Pen.Draw(Things.Basket), coin = Pen.Draw(Things.Coin);

    public static void Build(Scene scene)
    {
        var flash = new Flash();
        var verdict = new Verdict();
        Pieces.Show(scene, "moments", next: "Lands",
            [
                ("tally", Counts()), ("found-row", Found()), ("touched", Touched()),
                ("called", Called()),
                ("verdict",
                [
                    Button(-60, Icon.Check, Olive, () => verdict.Show(isRight: true)),
                    Button(60, Icon.Close, Pomegranate, () => verdict.Show(isRight: false)),
                ]),
                ("guided", Guided()),
                ("flash", [Button(-60, Icon.Bulb, Sun, () => flash.Now()), Button(60, Icon.Bulb, Coral, () => flash.Now(Coral))]),
                ("spared", Hurt()), ("marks", Marked()),
            ],
            verdict, flash);
    }

    /// <summary>Two levels, each with its card, a sheep to tap, and both ends; then a last picture to look at.</summary>
    public static void BuildRounds(Scene scene)
    {
        var sheep = new SceneObject("Sheep", scale: 1.4f);
        var party = new SceneObject("Party", active: false) { new PartyAfter(seconds: 10) };
        // Prepare moves the one sheep rather than making another: level 1 puts it at x = 150, and
        // each further level 300 more to the right. The party stays inactive until AtEnd switches
        // it on.
        var rounds = new Rounds(2) { Prepare = level => sheep.Position = new Vector2(level * 300 - 150, -200), AtEnd = () => party.Active = true };
        TutorialPage Card(string text, int level) =>
            new(Texts.Get(text), rounds.Play, say: null, new SceneObject("Level") { new Label($"{Texts.Get("level")} {level}", Ui.Title(64)) });
        // The cards and the two end panels take methods of rounds, so they can only be made once
        // rounds exists; that is why Cards is set here and not in the initializer.
        rounds.Cards = [Card("page-1", level: 1), Card("page-2", level: 2)];
        EndPanel won = new(Texts.Get("title"), Texts.Get("page-1"), next: rounds.Next),
            lost = new(Texts.Get("title"), Texts.Get("page-2"), again: rounds.Again, why: Why.Time);
        sheep.Add(new Image(Animals.Sheep.Standing) { Touchable = true });
        // A round ends in one of two ways: a tap on the sheep gives the won panel, which leads on
        // to Next, and the clock button gives the lost panel, which leads to Again.
        sheep.Add(new Tap(() => rounds.End(won)));
        scene.Add(
            new Prop(Scenery.Farm), sheep, new SceneObject("Rounds") { rounds },
            new Canvas
            {
                TopRow.Home(), new SceneObject("Time is up", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Clock, Plum, () => rounds.End(lost)) },
                rounds.Cards, won, lost, party,
            });
    }

    public static void BuildStory(Scene scene) => scene.Add(new Canvas
    {
        new StoryPages(
            [Texts.All("page-1"), Texts.All("page-2")], [Page(Scenery.Farm, -200), Page(Scenery.Forest, 200)],
            atEnd: () => Scenes.Load("Menu"), sign: Icon.Play, isTyped: true),
    });

    /// <summary>
    /// The x moves only the sheep, so it can stand left on one page and right on the other.
    /// </summary>
    static SceneObject Page(Picture scenery, float x) => new("Picture")
    {
        new Prop(scenery), new SceneObject("Sheep", at: (x, -250), scale: 2) { Animals.Sheep.View() },
    };

    /// <summary>
    /// The object is named after its icon, so two buttons with the same icon, as on the flash card,
    /// share a name; don't look them up by it.
    /// </summary>
    static SceneObject Button(float x, Icon icon, SKColor colour, Action act) =>
        new(icon.ToString(), at: (x, -24)) { new RoundButton(icon, colour, act, radius: 36) };

    static SceneObject[] Counts()
    {
        var apples = new Tally(apple, at: (-70, -14), goal: 5);
        return [apples, Button(90, Icon.Plus, Olive, () => apples.Count++)];
    }

    static SceneObject[] Found()
    {
        var row = new FoundRow(new Animal[] { Animals.Lion, Animals.Donkey, Animals.Dove }.Select(animal => Ui.Centred(animal.Head, size: 64)), at: (-60, -14));
        // Three presses find the lion, the donkey and the dove; the fourth sees a whole row and
        // only clears it, and the fifth begins again.
        void Find()
        {
            if (row.IsWhole) row.Clear();
            else row.FindNext(from: new Vector2(0, -300));
        }
        return [row, Button(130, Icon.Magnifier, Lake, Find)];
    }

    /// <summary>The lamb comes by again and again.</summary>
    static SceneObject[] Touched()
    {
        // The coin's collider isn't solid, so the lamb passes through it. The lamb is moved by its
        // spline, hence a body moved by hand, and its path runs 24 below the coin's centre, near
        // enough for the two circles to meet on each crossing.
        var coins = new Tally(coin, at: (90, 8));
        return
        [
            coins,
            new SceneObject("Coin", at: (0, -50), scale: 0.5f)
            {
                new Engine.Physics.CircleCollider(40) { IsSolid = false }, new Gleam(coin), new WhenTouched(() => coins.Count++) { Burst = Bursts.Stars(0.5f) },
            },
            new SceneObject("Lamb", at: (-130, -74), scale: 0.6f, tag: "Player")
            {
                new Engine.Physics.CircleCollider(40), new Engine.Physics.Body(Engine.Physics.Moved.ByHand), Animals.Lamb.Moving(),
                new SplineFollower(new Spline([new(-130, -74), new(130, -74)], straight: true), speed: 90) { BackAndForth = true },
            },
        ];
    }

    static SceneObject[] Called()
    {
        (Animal Animal, string Word)[] all = [(Animals.Lion, "lion"), (Animals.Sheep, "sheep"), (Animals.Dove, "dove")];
        int next = 0;
        var sign = new CalledSign(at: (-60, -18)) { FadesAfter = 1.5f, Scale = new Vector2(0.85f) };
        // Arguments are evaluated from left to right, so the head and the word both use the same
        // value of next, which grows only after the word is chosen. With next = 2 both give the
        // dove; then 3 % 3 = 0 brings the lion back.
        return [sign, Button(100, Icon.Next, Olive, () => sign.Call(all[next % all.Length].Animal.Head, Texts.Get(all[next++ % all.Length].Word)))];
    }

    static SceneObject[] Guided()
    {
        SceneObject fruit = new Prop(apple, scale: 0.6f), home = new Prop(basket, at: (110, -66), scale: 0.55f),
            bell = new Prop(Ui.Star, at: (0, 10), scale: 0.7f);
        IEnumerator<Wait> Show(GuidedHand hand)
        {
            // The drag carries the fruit off to the basket, so the lesson first puts it back where
            // it starts.
            fruit.Position = new Vector2(-120, -50);
            // Each yield waits for the hand to finish, so the tap on the bell follows the drag.
            yield return hand.Drag(fruit, home);
            yield return hand.Tap(bell, () => bell.PunchScale(new Vector2(0.4f), 0.4f));
        }
        return [home, fruit, bell, new SceneObject("Lesson", scale: 0.7f) { new GuidedHand(Show) }];
    }

    static SceneObject[] Hurt()
    {
        var lamb = new SceneObject("Lamb", at: (-60, -70), scale: 0.8f) { Animals.Lamb.View() };
        // It needs the lamb when it is made and must then be added to that same lamb, hence the
        // two steps.
        var spared = new Spared(seconds: 2, lamb);
        lamb.Add(spared);
        // Take decides whether the hit counts; the lamb shakes only when it returns true.
        return [lamb, Button(90, Icon.Throw, Coral, () => { if (spared.Take()) lamb.ShakePosition(10, 0.4f); })];
    }

    static SceneObject[] Marked() =>
    [
        .. new[] { Animals.Sheep, Animals.Lion, Animals.Lamb }.Select((animal, i) =>
        {
            var head = new SceneObject($"Head {i}", at: (i * 110 - 110, -18)) { new Image(Ui.Centred(animal.Head, size: 84)) { Touchable = true } };
            // The lion is the one wrong answer here; the sheep and the lamb are marked right.
            head.Add(new Tap(() => head.Mark(isRight: animal != Animals.Lion)));
            return head;
        }),
    ];
}
