/*
 * Makes the small picture windows that explain the two puzzles: a played example of hopping
 * animals, a right and a wrong pair of discs, and two views for the end panels. The moving example
 * takes its steps from the same Hops rules as the game, so the hand follows a way that Hops.Way
 * finds. Stands and animals share PlaceOf, which keeps them in line, and the disc pictures are
 * stacked by Pictures.DiscHeight times their scale.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Both riddles in a smaller size.</summary>
static class TutorialPages
{
    const float Ground = -34, Distance = 200, StandSize = 0.74f;

    /// <summary>
    /// Capitals go right and small letters left, a dot is a free stand. The way is two hops: "Ad."
    /// becomes ".dA" when A passes d, then "d.A" when d steps left. Both strings need the same
    /// length, because PlaceOf centres the row by Goal.
    /// </summary>
    const string Start = "Ad.", Goal = "d.A";

    /// <summary>
    /// This method hides the class of the same name, so the rules have to be called as
    /// SabedoriaRavevod2.Hops in here.
    /// </summary>
    public static TutorialPage[] Hops(PageTurner turner) => [new(turner, Texts.Get("hop"), Window(Changing()))];

    public static TutorialPage[] Discs(PageTurner turner) => [new(turner, Texts.Get("size"), Window(Sizes()))];

    /// <summary>The next tower, as it will stand.</summary>
    public static SceneWindow TowerAhead(string start) => EndPanel.Window(
    [
        new Prop(ThroneRoom.Wall),
        .. Enumerable.Range(0, 3).Select(i => new Prop(Pictures.Peg, at: ((i - 1) * 180, -88), scale: 0.44f)),
        new Prop(Pictures.GoalTowers[start.Length], at: (180, -73), scale: 0.44f),
        .. start.Select((peg, i) =>
            new Prop(Pictures.Discs[i], at: ((peg - '1') * 180, -73 + Tower.Under(start, i) * Pictures.DiscHeight * 0.44f), scale: 0.44f)),
        TutorialPage.LeadsTo((-50, 20)),
    ]);

    /// <summary>All have got past each other: what comes next would look as if nothing had been won.</summary>
    public static SceneWindow AllPassed()
    {
        // The row has seven signs, so taking 3 from the index centres it: the stands reach from
        // -246 to 246.
        const float Apart = 82, Low = -60;
        return EndPanel.Window(
        [
            new Prop(ThroneRoom.Wall),
            .. SabedoriaRavevod2.Hops.Goal.SelectMany((sign, i) => Standing(sign, new Vector2((i - 3) * Apart, Low))),
        ]);

        // A letter gets a lit stand with its animal on it; any other sign gets the plain stand and
        // nothing more.
        static IEnumerable<SceneObject> Standing(char sign, Vector2 at)
        {
            yield return new Prop(char.IsLetter(sign) ? Pictures.LitStand : Pictures.Stand, at, scale: 0.45f);
            if (!char.IsLetter(sign)) yield break;
            Animal kind = Pictures.Animals[sign];
            yield return new SceneObject("Animal", at, Pictures.SizeOf(kind, 90, 82)) { new AnimalView(kind) { FacesLeft = char.IsLower(sign) } };
        }
    }

    static SceneWindow Window(IEnumerable<SceneObject> things) => TutorialPage.Window([new Prop(ThroneRoom.Wall), .. things]);

    /// <summary>Over one neighbour, then onto the next stand: both are where they belong.</summary>
    static IEnumerable<SceneObject> Changing()
    {
        // Each letter may stand in Start just once, since ToDictionary throws on a second equal
        // key.
        Dictionary<char, SceneObject> animals = Start.Where(char.IsLetter).ToDictionary(sign => sign, sign => Animal(sign, Start.IndexOf(sign)));
        SceneObject done = new Prop(Ui.Right, at: (330, 80), scale: 1.3f, name: "Done");
        return [.. Stands(), .. animals.Values, done, new GuidedHand(Show)];

        // Plays the example once. It first puts back what an earlier run has moved, so it can be
        // started again at any time from the same picture.
        IEnumerator<Wait> Show(GuidedHand hand)
        {
            done.Active = false;
            foreach (var (sign, animal) in animals) Stand(animal, sign, Start.IndexOf(sign));
            string row = Start;
            foreach (string next in SabedoriaRavevod2.Hops.Way(Start, Goal)!)
            {
                char sign = SabedoriaRavevod2.Hops.Mover(row, next);
                int to = next.IndexOf(sign);
                // Two stands apart means a neighbour is passed, which needs the higher arc: A goes
                // from 0 to 2 and rises 86, d goes from 1 to 0 and rises 36.
                bool isHigh = Math.Abs(to - row.IndexOf(sign)) == 2;
                SceneObject animal = animals[sign];
                // PlaceOf counts within the window while the jump is given a world position, so
                // the parent converts it.
                yield return hand.Tap(animal.Child("Middle")!, () => animal.JumpTo(animal.Parent!.ToWorld(PlaceOf(to)), isHigh ? 86 : 36, 0.7f).InRealTime());
                yield return Wait.RealSeconds(0.5f);
                // The next turn compares with this row to find who moves and from where; left
                // unchanged, it would still measure from the old position.
                row = next;
            }
            done.Active = true;
            yield return Wait.RealSeconds(1.6f);
        }
    }

    static IEnumerable<SceneObject> Sizes()
    {
        const float Size = 0.72f;
        foreach (int side in new[] { -1, 1 })
        {
            // The pair on the left is the right one, with the small disc 0 on the large disc 2. On
            // the other side the two are swapped, and the upper one sways.
            bool isRight = side < 0;
            yield return new Prop(Pictures.Peg, at: (side * 190, -112), scale: 0.72f);
            yield return new Prop(Pictures.Discs[isRight ? 2 : 0], at: (side * 190, -86), scale: Size);
            // The height of a disc is scaled like the picture itself, else the upper disc would
            // float above the lower one or sink into it.
            SceneObject upper = new("Upper", at: (side * 190, -86 + Pictures.DiscHeight * Size), scale: Size) { new Image(Pictures.Discs[isRight ? 0 : 2]) };
            if (!isRight) upper.Add(new Sway(7, 0.8f));
            yield return upper;
            yield return new Prop(isRight ? Ui.Right : Ui.Wrong, at: (side * 190 + 130, 60), scale: 1.5f);
        }
    }

    /// <summary>Each shows who shall end there.</summary>
    static IEnumerable<SceneObject> Stands() => Goal.Select((sign, i) =>
    {
        // The picture comes from Goal and not from Start, so the middle stand stays blank although
        // d begins there.
        var stand = new Prop(Pictures.Stand, at: PlaceOf(i), scale: StandSize);
        if (sign != '.') stand.Add(new Prop(Pictures.Likeness(sign), at: (0, -80)));
        return stand;
    });

    static SceneObject Animal(char sign, int number)
    {
        Animal kind = Pictures.Animals[sign];
        // The size of the kind is applied to "Look" alone. "Middle", which the hand taps, stays 40
        // above the stand for large and small animals.
        return new SceneObject("Animal", PlaceOf(number))
        {
            new SceneObject("Look", scale: Pictures.SizeOf(kind, 130, 140)) { new AnimalView(kind) { FacesLeft = char.IsLower(sign) } },
            new SceneObject("Middle", at: (0, 40)),
        };
    }

    /// <summary>Back at its place, and looking where it will go.</summary>
    static void Stand(SceneObject animal, char sign, int number)
    {
        animal.Position = PlaceOf(number);
        animal.Find<AnimalView>()!.FacesLeft = char.IsLower(sign);
    }

    /// <summary>
    /// With three stands the middle one has number 1, which gives -200, 0 and 200.
    /// </summary>
    static Vector2 PlaceOf(int number) => new((number - (Goal.Length - 1) / 2f) * Distance, Ground);
}
