/*
 * Checks on each frame how far the card is and shows one of two pointing hands, or none while a
 * panel covers it, until something is coloured.
 */
using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>A hand shows where the first drawing is, and then how to colour it.</summary>
sealed class FirstSteps(GameManager game, Vector2 drawings) : Component
{
    const int ShownColour = 1;

    readonly SceneObject
        takes = new("Take a drawing", active: false) { new PointingHand(drawings) },
        colours = new("Colour it", active: false) { new PointingHand(Palette.PlaceOf(ShownColour), new Vector2(0, -30)) };

    public SceneObject[] Hands => [takes, colours];

    protected override void OnFrame()
    {
        // An empty paper still has one child, so only a second one counts as something lying on
        // it.
        bool isEmpty = game.paper.Children.Count == 1, isCovered = Scenes.Find("Start") is not null || game.popups.Exists(popup => popup.Active);
        takes.Active = isEmpty && !isCovered;
        colours.Active = !isEmpty && !isCovered && game.state == STATE.COLORINDO;
        if (!isEmpty && game.paper.Tree().Any(it => it.Components.OfType<PaintedArea>().Any(area => area.Colour != Paintable.White)))
        {
            // The other hand is off already, since the paper isn't empty.
            colours.Active = false;
            Enabled = false;
        }
    }
}
