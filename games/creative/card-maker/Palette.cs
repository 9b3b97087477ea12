/*
 * Lays out the colour pots, pattern stamps and eraser, and hands each tap on to the GameManager.
 * The pots come from outside, and Build gives them their taps. Those taps don't move the ring:
 * ShowsTool reads the game's state on each frame and puts it at the current tool, so it follows
 * however the tool was changed.
 */
using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>Pots with colours, stamps with patterns, and the eraser. A golden ring is around the one that taps use now.</summary>
static class Palette
{
    const int Columns = 4;
    const float Left = 355, Step = 81, Colours = 214, Patterns = -38;

    static readonly Vector2 eraser = new(392, -252);

    public static Vector2 PlaceOf(int colour) => Spot(colour, Colours);

    public static SceneObject Colour(SKColor colour, int number) => new("Colour", at: PlaceOf(number))
    {
        new Image(Pictures.Pot) { Touchable = true },
        new SceneObject("Paint") { new Image(Pictures.Paint) { Tint = colour } },
    };

    public static SceneObject Build(SceneObject[] pots, GameManager game)
    {
        // The place in the array becomes the colour's number, so it must be the number with which
        // Colour placed the pot.
        for (int i = 0; i < pots.Length; i++) pots[i].Add(Picks(i, game.SelectColor));
        return new SceneObject("Palette")
        {
            pots,
            Pictures.Pots.Select((pot, i) => new SceneObject("Pattern", at: Spot(i, Patterns)) { new Image(pot) { Touchable = true }, Picks(i, game.SelectPattern) }),
            new SceneObject("Eraser", at: eraser) { new BubbleButton(Icon.Eraser, Coral, game.SelectEraser, radius: 46) { Sound = null } },
            new SceneObject("Ring", active: false) { new Image(Pictures.Chosen) },
            new ShowsTool(game),
        };
    }

    /// <summary>
    /// Fills rows of four from the left: number 5 is in column 1 of row 1, so under Colours it lies
    /// at 355 + 81 = 436 and 214 - 81 = 133.
    /// </summary>
    static Vector2 Spot(int number, float top) => new(Left + number % Columns * Step, top - number / Columns * Step);

    static Tap Picks(int number, Action<int> pick)
    {
        // The action needs the tap itself, which exists only after the constructor.
        Tap tap = null!;
        return tap = new Tap(() =>
        {
            tap.Object.PunchScale(new Vector2(0.18f), 0.3f);
            pick(number);
        });
    }

    sealed class ShowsTool(GameManager game) : Component
    {
        protected override void OnFrame()
        {
            SceneObject ring = Object.Child("Ring")!;
            Vector2? place = game.state switch
            {
                STATE.COLORINDO => PlaceOf(Array.FindIndex(game.colors, pot => pot.Tint == game.selectedColor)),
                STATE.ESTAMPANDO => Spot(Array.IndexOf(game.patterns, game.selectedPattern), Patterns),
                STATE.APAGANDO => eraser,
                _ => null,
            };
            ring.Active = place is not null;
            if (place is not Vector2 spot) return;
            ring.Position = spot;
            // No pot can be taken for the eraser, since no column lies at 392.
            ring.Scale = new Vector2(spot == eraser ? 1.4f : 1);
        }
    }
}
