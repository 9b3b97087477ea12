using Painting;

namespace Kelmo.Games.GreetingCards;

public enum CHUNK_TYPE
{
    /// <summary>A part of a drawing; it lies in a group within its item.</summary>
    DRAWING,

    /// <summary>Words.</summary>
    TEXT,

    /// <summary>Anything else that lies directly on its item.</summary>
    COLORED,
}

/// <summary>A part that a tap colours, stamps or erases with all that belongs to it.</summary>
public abstract class CardPart : Component, IClickable
{
    public bool paintable = true;
    public CHUNK_TYPE type;

    /// <summary>Taps of the eraser do nothing here.</summary>
    public bool dontDestroy;

    /// <summary>What is painted: a shape, or words.</summary>
    public Paintable? img, txt;

    /// <summary>What is stamped on it now.</summary>
    public Picture? pattern => (img ?? txt)?.Pattern;

    void IClickable.OnClick(Pointer pointer) => PointerClickAction();

    public void PointerClickAction()
    {
        if (CardMaking.Live is not CardMaking maker) return;
        switch (maker.state)
        {
            case STATE.APAGANDO when !dontDestroy:
                maker.Erase(Item);
                break;
            case STATE.ESTAMPANDO when paintable:
                Paint(maker, Paintable.White, maker.selectedPattern);
                maker.PlaySound("estampar");
                break;
            case STATE.COLORINDO when paintable:
                Paint(maker, maker.selectedColor, null);
                maker.PlaySound("colorir");
                break;
        }
    }

    protected override void OnFirstFrame()
    {
        Paintable? face = Object.Components.OfType<Paintable>().FirstOrDefault();
        if (type == CHUNK_TYPE.TEXT) txt = face;
        else img = face;
    }

    SceneObject Item => type == CHUNK_TYPE.DRAWING ? Object.Parent!.Parent! : Object.Parent!;

    void Paint(CardMaking maker, SKColor colour, Picture? stamp)
    {
        (img ?? txt)?.Paint(colour, stamp);
        maker.selectedDrawing = Item.Components.OfType<CardItem>().FirstOrDefault();
    }
}

/// <summary>The paper itself. It answers as soon as it is pressed, and the eraser only makes it white again.</summary>
public abstract class CardBackground : Component, IPressable
{
    public Paintable img = null!;

    void IPressable.OnPress(Pointer pointer)
    {
        if (CardMaking.Live is not CardMaking maker) return;
        switch (maker.state)
        {
            case STATE.APAGANDO:
                maker.Erase(img);
                break;
            case STATE.ESTAMPANDO:
                img.Paint(Paintable.White, maker.selectedPattern);
                maker.PlaySound("estampar");
                break;
            case STATE.COLORINDO:
                img.Paint(maker.selectedColor, null);
                maker.PlaySound("colorir");
                break;
        }
    }

    protected override void OnFirstFrame() => img = Object.Components.OfType<Paintable>().First();
}
