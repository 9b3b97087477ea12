using Painting;

namespace Kelmo.Games.GreetingCards;

/// <summary>A hand shows where the first drawing is, and then how to colour it.</summary>
public sealed class FirstSteps(CardMaking game, Vector2 drawings) : Component
{
    const int ShownColour = 1;

    readonly SceneObject
        takes = new("Take a drawing", active: false) { new PointingHand(drawings) },
        colours = new("Colour it", active: false);

    PaintedArea? shown;

    public SceneObject[] Hands => [takes, colours];

    protected override void OnCreated() => colours.Add(new PointingHand(new Vector2[2]) { Moving = () => [CardPalette.PlaceOf(ShownColour), AreaToColour()] });

    Vector2 AreaToColour()
    {
        if (!shown.Alive() || !shown.Object.IsActive)
            shown = game.paper.Tree().SelectMany(it => it.Components).OfType<PaintedArea>().Where(area => area.Object.IsActive).ToShowHow();
        return shown?.Middle ?? game.paper.WorldPosition;
    }

    protected override void OnFrame()
    {
        bool isEmpty = !game.paper.Children.Skip(1).Any(thing => thing.Active);
        bool isCovered = Scenes.Find("Start") is not null || game.popups.Exists(popup => popup.Active);
        takes.Active = isEmpty && !isCovered;
        colours.Active = !isEmpty && !isCovered && game.state == STATE.COLORINDO;
        if (!isEmpty && game.paper.Tree().Any(it => it.Components.OfType<PaintedArea>().Any(area => area.Colour != Paintable.White)))
        {
            colours.Active = false;
            Enabled = false;
        }
    }
}

/// <summary>After something was moved no colour is chosen any more. Who then taps a drawing is shown where the colours are.</summary>
public sealed class ShowsColoursAgain(CardMaking game) : Component
{
    const float Seconds = 3.2f;

    readonly SceneObject hand = new("Choose a colour", active: false) { new PointingHand(CardPalette.PlaceOf(5)) };

    protected override void OnCreated() => Object.Add(hand);

    protected override void OnFrame()
    {
        if (game.state is not (STATE.MOVENDO or STATE.ESPERANDO)) hand.Active = false;
        else if (Input.Pointer.WentUp && IsTapOnDrawing(Input.Pointer) && !hand.Active)
        {
            hand.Active = true;
            hand.Later(Seconds, () => hand.Active = false);
        }
    }

    static bool IsTapOnDrawing(Pointer finger) =>
        Vector2.Distance(finger.PressedAt, finger.ScreenPosition) < CardItem.StillATap && finger.Under.FirstOrDefault()?.Components.OfType<PaintedArea>().Any() == true;
}
