/*
 * Fills a page of nine cards with parts for word, picture and card games. Seven of them are played
 * on the card itself; the answers and the spelling need more room, so their cards hold only an
 * opener that activates a panel lying over the page. The methods return objects that are already
 * linked, and the rules, such as what fits or which cards pair, are passed in as lambdas. The
 * animal pictures are drawn once and shared by several cards.
 */
namespace Kelmo.Games.KitDemo;

/// <summary>What quizzes, puzzles and games of cards are made of.</summary>
static class Words
{
    static readonly Picture sheep = Pen.Draw(pen => Animals.Sheep.Draw(pen)), donkey = Pen.Draw(pen => Animals.Donkey.Draw(pen)), lion = Pen.Draw(pen => Animals.Lion.Draw(pen));

    public static void Build(Scene scene)
    {
        // Made before the page, because each panel is used twice: the opener captures it, and Show
        // places it over the cards.
        SceneObject answers = Answers(), letters = Letters();
        Pieces.Show(scene, "words", next: "Frames",
            [
                ("answers", [Frames.Opener(() => answers.Active = true)]), ("letters", [Frames.Opener(() => letters.Active = true)]), ("shapes", Shapes()),
                ("check", Check()), ("turn-parts", Parts()), ("hidden", Hidden()),
                ("pairs", Pairs()), ("belt", Belt()), ("colours", Colours()),
            ],
            answers, letters);
    }

    static SceneObject Answers()
    {
        SceneObject panel = Panel("Question");
        // The result isn't looked at: right or wrong, the panel closes 1.5 seconds after the
        // judgement.
        var answers = new AnswerCards { Confirms = true, OnJudged = _ => panel.Later(1.5f, () => panel.Active = false) };
        answers.Ask([(Texts.Get("sheep"), sheep, true), (Texts.Get("lion"), lion, false), (Texts.Get("page-2"), null, false)]);
        panel.Add(answers);
        return panel;
    }

    static SceneObject Panel(string name)
    {
        // Starts inactive, so nothing covers the page until an opener is pressed. The close button
        // is added afterwards because its action needs the panel.
        var panel = new SceneObject(name, active: false) { Ui.Dimmed() };
        panel.Add(new SceneObject("Close", at: Place.TopRight(56, 50))
        {
            new RoundButton(Icon.Close, Pomegranate, () => panel.Active = false, radius: 40) { Key = Key.Escape },
        });
        return panel;
    }

    static SceneObject Letters()
    {
        SceneObject panel = Panel("Spelling");
        var word = new LetterRow("João Batista", at: (0, 150)) { Seen = 0.4f, OnDone = () => panel.Active = false };
        // The loose letters come from the row itself, with five that aren't needed. The row must
        // exist first, and the help is given both the letters and the boxes they go to.
        SceneObject letters = word.Letters(extra: 5, at: (0, -150));
        panel.Add([word, letters, new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(letters.Children, word.Boxes.Select(box => box.Object)) }]);
        return panel;
    }

    static SceneObject[] Shapes()
    {
        // The places run sheep, donkey and the loose pieces donkey, sheep, so the order alone
        // doesn't give the answer.
        ShapePlace[] places = [.. new[] { sheep, donkey }.Select((it, i) => new ShapePlace(it, at: (20 + i * 110, -72), scale: 0.55f))];
        return
        [
            .. places,
            .. new[] { donkey, sheep }.Select((it, i) => new SceneObject($"Loose {i}", at: (-150 + i * 80, -72), scale: 0.5f)
            {
                new Image(it) { Touchable = true }, new DragPiece { targets = places, size = 1.1f },
            }),
        ];
    }

    static SceneObject[] Check()
    {
        // A place asks for the tile whose name is its own number, so the tiles below must be named
        // "1" to "3". With takesAll it accepts a wrong tile too, and the judging is left to the
        // button.
        SceneObject[] places = [.. Enumerable.Range(1, 3).Select(number => new SceneObject($"Place {number}", at: (number * 74 - 216, 18))
        {
            new DropPlace(it => it.Name == $"{number}") { takesAll = true, changes = true }, new Image(Tiles.Place(54)),
        })];
        DropPlace[] drops = [.. places.Select(place => place.Get<DropPlace>())];
        return
        [
            .. places,
            .. new[] { 2, 3, 1 }.Select((number, i) => new SceneObject($"{number}", at: (i * 74 - 142, -54))
            {
                new Image(Tiles.Of($"{number}", Coral, 54)) { Touchable = true }, new DragPiece { targets = places, canLeave = true, reach = 40 },
            }),
            new SceneObject("Judge", at: (128, -16), scale: 0.7f)
            {
                new CheckButton(() => drops.Where(drop => !drop.IsRight))
                {
                    // The button comes only when the three places are full. It then gets the
                    // places that aren't right, and only those are cleared; the right tiles stay.
                    Comes = () => drops.All(drop => drop.IsFull),
                    OnWrong = wrong => { foreach (DropPlace drop in wrong) drop.Clear(); },
                },
            },
        ];
    }

    /// <summary>
    /// The picture of 200 by 120 is cut into 5 by 3 squares of 40, which are set 40 apart and so
    /// join up. Only parts 3 and 10 leave 3 when divided by 7, so two of the fifteen start turned.
    /// </summary>
    static SceneObject[] Parts() =>
    [
        .. PictureParts.Cut(Ui.Framed(Scenery.Hills, 200, 120), 5, 3).Select((part, i) =>
            new SceneObject($"Turning {i}", at: (i % 5 * 40 - 80, 24 - i / 5 * 40))
            {
                new Image(part) { Touchable = true }, new QuarterTurn { Turns = i % 7 == 3 ? 1 : 0 },
            }),
    ];

    static SceneObject[] Hidden()
    {
        var picture = new HiddenPicture(Scenery.Galilee, 4, 2, at: (-50, -20), scale: 0.17f);
        return [picture, new SceneObject("Uncover", at: (130, -20)) { new RoundButton(Icon.Eye, Olive, () => picture.UncoverOne(), radius: 34) }];
    }

    static SceneObject[] Pairs()
    {
        Picture[] faces = [.. new[] { sheep, lion, sheep, lion, donkey, donkey }.Select(it => Cards.Face(it))];
        var (places, size) = CardRows.Lay(faces.Length, new(158, 206), new(370, 130));
        // Entry i is the index of the card that goes with card i: 0 with 2 (sheep), 1 with 3
        // (lions), 4 with 5 (donkeys). It must be changed along with the order of the faces, and
        // each pair must point both ways.
        int[] partners = [2, 3, 0, 1, 5, 4];
        // A card is known by the place of its face in the array. IndexOf returns the first match,
        // so the six faces have to be distinct pictures, even for the same animal.
        int NumberOf(SceneObject card) => Array.IndexOf(faces, card.Get<TurningCard>().Face);
        var pairs = new PairPicker
        {
            Lift = card => card.Get<TurningCard>().Turn(up: true),
            Suit = (one, other) => partners[NumberOf(one)] == NumberOf(other),
            OnPair = Stay, OnMiss = TurnBack,
        };
        return [new SceneObject("Cards", at: (0, -20)) { pairs, faces.Select((face, i) => Card(face, places[i], size, pairs)) }];
    }

    static SceneObject Card(Picture face, Vector2 at, float size, PairPicker pairs)
    {
        SceneObject card = new("Card", at, size) { new TurningCard(face) };
        // A card that is already up is not picked, so it can't be paired with itself, and found
        // pairs stay out of play.
        card.Add(new Tap(() => { if (!card.Get<TurningCard>().IsUp) pairs.Pick(card); }));
        return card;
    }

    static IEnumerator<Wait> Stay(SceneObject one, SceneObject other)
    {
        // The first movement isn't waited for, so both cards move together and the step ends with
        // the second.
        one.PunchScale(new Vector2(0.06f), 0.4f);
        yield return other.PunchScale(new Vector2(0.06f), 0.4f);
    }

    static IEnumerator<Wait> TurnBack(SceneObject one, SceneObject other)
    {
        // Leaves time to see both faces before they turn back together.
        yield return Wait.Seconds(0.8f);
        one.Get<TurningCard>().Turn(up: false);
        yield return other.Get<TurningCard>().Turn(up: false);
    }

    /// <summary>Fruit rides past and can go into the basket, and so can that from the stock.</summary>
    static SceneObject[] Belt()
    {
        // What is taken is destroyed at once, so the basket doesn't fill up with fruit.
        SceneObject hand = new("In hand"), basket = new("Basket", at: (110, -56))
        {
            new DropPlace { room = 99, onTaken = it => it.Object.Destroy() }, new Image(Tiles.Place(60)),
        };
        // The two kinds differ in colour and in what a missed drop does: apples from the belt stay
        // where they are let go, and pears from the stock go home.
        Template Fruit(SKColor colour, LetGo missed) => new(() => new SceneObject("Fruit", scale: 0.6f)
        {
            new Image(Ui.Centred(Pen.Draw(pen => Things.Fruit(pen, colour)))) { Touchable = true }, new DragPiece { targets = [basket], missed = missed, reach = 45 },
        });
        Template apple = Fruit(Coral, LetGo.Stays), pear = Fruit(Meadow, LetGo.GoesHome);
        return
        [
            new Belt(from: new(-170, 20), to: new(170, 20)) { Seconds = 6, Every = 1.5f, Next = () => apple },
            basket,
            new SceneObject("Stock", at: (-110, -56))
            {
                new PieceStock(pear, count: 3, hand), new Image(Tiles.Of(" ", Milk, 66)) { Touchable = true },
                new Prop(Ui.Centred(Pen.Draw(pen => Things.Fruit(pen, Meadow))), scale: 0.6f),
            },
            hand,
        ];
    }

    /// <summary>
    /// Five to a row: spot 7 has column 2 and row 1 and stands at (0, -50).
    /// </summary>
    static SceneObject[] Colours() =>
    [
        .. SignedColour.All.Select((it, i) => new Prop(it.Spot(26), at: (i % 5 * 66 - 132, 12 - i / 5 * 62), name: it.Name)),
    ];
}
