/*
 * Builds the four turns that are played by dragging. Each method picks its material from the book,
 * makes places and pieces, gives the pieces to a drag controller and that to a game, and lets Turn
 * put it all on one stage with the task and an idle help. The controller needs an object of its
 * own there, since it hooks itself to the pieces on its first frame. In Spell and PutInOrder the
 * turn lasts until each place is filled; in FindScene and FitIn the first piece that is judged
 * decides it.
 */
namespace Kelmo.Games.GiraGira;

// Turns in which something is brought to its place.
sealed partial class Turns
{
    const int LongestWord = 9, FewestInOrder = 3;

    /// <summary>Where the places for pictures are, and the pictures themselves.</summary>
    const float Upper = 84, Lower = -140;

    /// <summary>Seconds from one box to the next until it shows its letter, for those who learn to write.</summary>
    const float LettersAfter = 5;

    SceneObject Spell(string name)
    {
        // Only words of 3 to 9 characters, all of them letters, so a name with a blank or a hyphen
        // is left out.
        Thing[] simple = [.. book.Things.Where(it => it.Word.Now.Length is >= 3 and <= LongestWord && it.Word.Now.All(char.IsLetter))];
        // With no such word the shortest name is taken, whatever it contains. The book must hold
        // at least one thing.
        Thing thing = simple.Length > 0 ? DrawNew(simple) : book.Things.MinBy(it => it.Word.Now.Length)!;
        var word = new LetterRow(thing.Word.Now, at: (135, 60), width: 720);
        word.ShowWanted(letter => new Label($"{letter}", LetterRow.Faint), apart: IsOlder ? LettersAfter : 0);
        // Older children get two letters more than the word needs. The points to reach are the
        // number of boxes, so these can stay where they are.
        SceneObject letters = word.Letters(extra: IsOlder ? 2 : 0, at: (0, -150), width: 1000, height: 150);
        var drag = new DragDropController(letters.Children);
        var game = new MiniGameLigueAsLetras
        {
            m_dragDropController = drag, TotalPoints = word.Boxes.Count,
            introTextLocalized = Texts.Get("letters"), finalTextLocalized = thing.Sentence.Now, FinalSign = thing.Picture, GameSceneName = name,
        };
        return Turn(game, Task(game, Signs.Letters), IdleHelp.HowToDrag(letters.Children, word.Children, () => game.IsPlaying, leads: true),
            new SceneObject("Drag") { drag }, new Prop(Signs.Spot, at: (-430, 40)), new Prop(Ui.Centred(thing.Picture, 220), at: (-430, 60)), word, letters);
    }

    SceneObject PutInOrder(string name)
    {
        // DistinctBy keeps the first scene at each place, so the story's order remains.
        int[] all = [.. Enumerable.Range(0, book.Film.Scenes.Count)], places = [.. all.DistinctBy(PlaceOf)];
        int[] told = places.Length >= FewestInOrder ? places : all;
        // Must come to 2 or more: the stills are spread by dividing by count - 1, and a single
        // card could never be out of order in the loop below.
        int count = Math.Min(Choices, told.Length);
        // Three cards get 380 each and are 362 by 204; four get 285 and are 267 by about 152.
        float wide = 1140f / count, width = wide - 18, height = MathF.Min(204, width / 1.76f);
        // Spreads the choice over the whole story, with the first and last scene always in it: 4
        // out of 6 gives 0, 1, 3 and 5.
        Picture[] stills = [.. Enumerable.Range(0, count).Select(i => book.Still(told[i * (told.Length - 1) / (count - 1)]))];
        SceneObject[] numbers = [.. stills.Select((_, i) => new SceneObject($"Place {i + 1}", at: (Column(i, count, wide), Upper))
        {
            // A place takes a card by its name alone, so "Scene 2" here and in the cards below
            // must be built alike.
            new DropPlace(it => it.Name == $"Scene {i + 1}"), new Image(Signs.Place(width, height, $"{i + 1}")),
        })];
        List<int> order;
        // Mixed again as long as the cards happen to lie in the right order, which would leave
        // nothing to do.
        do order = Mixed(Enumerable.Range(0, count)); while (order.SequenceEqual(order.Order()));
        // The name follows the scene and the column follows i: for the order 2, 0, 1 the leftmost
        // card is "Scene 3".
        SceneObject[] cards = [.. order.Select((scene, i) =>
            Card($"Scene {scene + 1}", Ui.Framed(stills[scene], width, height, Milk), new(Column(i, count, wide), Lower), numbers))];
        var drag = new DragDropController(cards);
        var game = new MiniGameSequencia
        {
            m_dragDropController = drag, TotalPoints = count,
            introTextLocalized = Texts.Get("sequence"), finalTextLocalized = book.Film.TakeHome.Now, FinalSign = stills[^1], GameSceneName = name,
        };
        return Turn(game, Task(game, Signs.Sequence), IdleHelp.HowToDrag(cards, numbers, () => game.IsPlaying, leads: true),
            [new SceneObject("Drag") { drag }, .. numbers, .. cards]);
    }

    /// <summary>Somebody of the story is in one of three scenes, and in no other.</summary>
    SceneObject FindScene(string name)
    {
        const float Width = 356, Height = 204, Wide = 376;
        Meeting wanted = DrawNew(Meeting.AllOf(book));
        int right = wanted.With.GetRandomItem();
        // False sorts before true and the sort is stable, so scenes at other places come first,
        // still mixed; one at the same place is taken only when those run short. AllOf lets
        // through only meetings with at least two scenes to choose from here.
        int[] wrong = [.. Mixed(wanted.Without).OrderBy(scene => PlaceOf(scene) == PlaceOf(right)).Take(2)];
        var place = new SceneObject("Place", at: (0, Upper))
        {
            new DropPlace(it => it.Name == "Right"), new Image(Signs.Wanted(Width, Height, wanted.Who.Picture)),
        };
        SceneObject[] cards = [.. Mixed([right, .. wrong]).Select((scene, i) =>
        {
            Picture still = Ui.Framed(book.Still(scene), Width, Height, Milk);
            return Told(Card(scene == right ? "Right" : "Wrong", still, new(Column(i, 3, Wide), Lower), [place]), Meeting.NamesIn(book, scene));
        })];
        // This controller doesn't count a card let go beside the place as wrong, so only a card
        // brought to it ends the turn.
        var drag = new DragDropControllerTwo(cards);
        var game = new MiniGameQualAImagem
        {
            dragDropControllerTwo = drag, introTextLocalized = string.Format(Texts.Get("scene"), wanted.Who.Word.Now),
            finalTextLocalized = "", GameSceneName = name,
        };
        return Turn(game, Task(game, Signs.Scene), Choosing(cards, place, game),
        [
            new SceneObject("Drag") { drag },
            new Prop(Signs.Spot, at: (-400, 50), scale: 0.9f), new Prop(Ui.Centred(wanted.Who.Picture, 176), at: (-400, 70)), place, .. cards,
        ]);
    }

    /// <summary>Two scenes at the same place look alike on a card.</summary>
    Picture PlaceOf(int scene) => book.Film.Scenes[scene].Land;

    SceneObject FitIn(string name)
    {
        // A piece rests at 0.8 * 210 = 168, and Card gives it 1 / 0.8 = 1.25 for the hand, which
        // makes it 210 again, as large as the shape.
        const float Size = 210, AtRest = 0.8f;
        List<Thing> things = ThingsToTellApart();
        // Taken before the things are mixed, because only the first of the list is the wanted one.
        Thing wanted = things[0];
        Picture shape = Ui.Centred(wanted.Picture, Size);
        var place = new ShapePlace(shape, at: (0, 88));
        SceneObject[] pieces = [.. Mixed(things).Select((it, i) =>
        {
            bool fits = it == wanted;
            // The right piece uses the very picture the place was made from, so the two match
            // exactly.
            Picture look = fits ? shape : Ui.Centred(it.Picture, Size);
            return Told(Card(fits ? "Right" : "Wrong", look, new(Column(i, things.Count, 860f / things.Count), -142), [place], AtRest), it.Word.Now);
        })];
        var drag = new DragDropControllerTwo(pieces);
        var game = new MiniGameQualEncaixa
        {
            dragDropControllerTwo = drag, introTextLocalized = Texts.Get("fits"),
            finalTextLocalized = wanted.Sentence.Now, FinalSign = wanted.Picture, GameSceneName = name,
        };
        return Turn(game, Task(game, Signs.Fits), Choosing(pieces, place, game),
            [new SceneObject("Drag") { drag }, new Prop(Signs.Spot, at: (0, 60), scale: 1.1f), place, .. pieces]);
    }

    /// <summary>A hand lifts one after the other. It carries the right one up for who has lost, and where nobody would get on otherwise.</summary>
    static IdleHelp Choosing(SceneObject[] pieces, SceneObject place, MiniGameQualAImagem game) =>
        IdleHelp.HowToDrag(pieces, [place], () => game.IsPlaying, first: 4, fits: (piece, _) => piece.Name == "Right" && (Led.HasLost || game.IsStuck), leads: true);

    /// <summary>A tap only says what it is; what was meant is carried up.</summary>
    static SceneObject Told(SceneObject card, string words)
    {
        var voice = new SpokenText();
        card.Add(voice);
        // The words are set at the tap and not before, so a card stays silent until it is touched.
        card.Add(new Tap(() => voice.Text = words));
        return card;
    }

    /// <param name="size">At rest; in the hand it is as large as in its place.</param>
    static SceneObject Card(string name, Picture picture, Vector2 at, IReadOnlyList<SceneObject> places, float size = 1) =>
        new(name, at, size) { new Image(picture) { Touchable = true }, new DragPiece { targets = places, size = 1 / size } };
}
