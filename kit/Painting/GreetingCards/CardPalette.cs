namespace Kelmo.Games.GreetingCards;

/// <summary>
/// Pots with colours; a dotted one brings stamps with patterns in their place. Beside it the eraser, and what brings back what it
/// has taken. A golden ring is around the one that taps use now.
/// </summary>
public static class CardPalette
{
    const int Columns = 4;
    const float Left = 350, Step = 80, Top = 214, Below = -42;

    static readonly Vector2 others = new(366, Below), eraser = new(470, Below), undo = new(566, Below);

    static readonly SKColor[] colours = [Pomegranate, Apricot, Sun, Meadow, Cypress, Sky, Denim, Plum, Lilac, Rose, Honey, Chestnut];

    public static IReadOnlyList<SKColor> Colours => colours;

    /// <summary>A pot for each colour; its first child has the paint, whose tint is picked.</summary>
    public static SceneObject[] Pots() => [.. colours.Select(Colour)];

    public static Vector2 PlaceOf(int number) => new(Left + number % Columns * Step, Top - number / Columns * Step);

    static SceneObject Colour(SKColor colour, int number) => new("Colour", at: PlaceOf(number))
    {
        new Image(CardPictures.Pot) { Touchable = true },
        new SceneObject("Paint") { new Image(CardPictures.Paint) { Tint = colour } },
    };

    public static SceneObject Build(SceneObject[] pots, CardMaking game)
    {
        for (int i = 0; i < pots.Length; i++) pots[i].Add(Picks(i, game.SelectColor));
        SceneObject colours = new("Colours") { pots }, patterns = new("Stamps", active: false)
        {
            CardPictures.Pots.Select((pot, i) => new SceneObject("Pattern", at: PlaceOf(i))
            {
                new PopIn(seconds: 0.2f), new Image(pot) { Touchable = true }, Picks(i, game.SelectPattern),
            }),
        };
        var look = new Image(CardPictures.Dotted) { Touchable = true };
        return new SceneObject("Palette")
        {
            colours, patterns,
            new SceneObject("Patterns", at: others)
            {
                look, new Tap(() =>
                {
                    (colours.Active, patterns.Active) = (patterns.Active, colours.Active);
                    look.Picture = patterns.Active ? CardPictures.Colourful : CardPictures.Dotted;
                    look.Object.PunchScale(new Vector2(0.18f), 0.3f);
                    look.Object.Deaf = true;                          // small hands tap twice
                    look.Object.Later(DoubleTap.Seconds, () => look.Object.Deaf = false);
                }),
            },
            new SceneObject("Eraser", at: eraser) { new Generics.BubbleButton(Icon.Eraser, Coral, game.SelectEraser, radius: 46) { Sound = null } },
            new SceneObject("Undo", at: undo, active: false)
            {
                new PopIn(), new RoundButton(Icon.Undo, Apricot, game.Undo, radius: 32) { Key = Key.Backspace, Sound = null },
            },
            new SceneObject("Ring", active: false) { new Image(CardPictures.Chosen) },
            new ShowsTool(game, colours, patterns),
        };
    }

    static Tap Picks(int number, Action<int> pick)
    {
        Tap tap = null!;
        return tap = new Tap(() =>
        {
            tap.Object.PunchScale(new Vector2(0.18f), 0.3f);
            pick(number);
        });
    }

    sealed class ShowsTool(CardMaking game, SceneObject colours, SceneObject patterns) : Component
    {
        protected override void OnFrame()
        {
            SceneObject ring = Object.Child("Ring")!;
            Vector2? place = game.state switch
            {
                STATE.COLORINDO when colours.Active => PlaceOf(Array.FindIndex(game.colors, pot => pot.Tint == game.selectedColor)),
                STATE.ESTAMPANDO when patterns.Active => PlaceOf(Array.IndexOf(game.patterns, game.selectedPattern)),
                STATE.APAGANDO => eraser,
                _ => null,
            };
            ring.Active = place is not null;
            Object.Child("Undo")!.Active = game.CanUndo;
            if (place is not Vector2 spot) return;
            ring.Position = spot;
            ring.Scale = new Vector2(spot == eraser ? 1.4f : 1);
        }
    }
}
