/*
 * Holds the state of one place on the board, a colour and at most one item, and keeps its images
 * in step with it. Colours change through SetCurrentColor and items through Put, which the other
 * methods call. When the board moves on, a box copies the item of the one ahead with
 * UpdateObjects; the colour has to be handed on separately.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>What can stand on a box. All but the letter are in the way.</summary>
public enum Item { None, Letter, Hole, Hydrant, TrashCan }

/// <summary>One place of the board. Boxes don't move: colour and item go from place to place.</summary>
public sealed class PSP2_BoxBehaviour : Component
{
    readonly Image myImage = new(), letterImage = new();
    readonly Dictionary<Item, SceneObject> items;

    SignedColour colour = Pictures.Colours[0];

    public PSP2_BoxBehaviour()
    {
        // Item.None has no entry, so Put(Item.None) matches nothing and hides all four.
        items = new()
        {
            [Item.Letter] = new SceneObject("Letter", at: (0, 52), active: false) { new Image(Pictures.Halo), new SceneObject("Stone") { letterImage, new Sway(6) } },
            [Item.Hole] = new Prop(Pictures.Hole, name: "Hole") { Active = false },
            [Item.Hydrant] = new Prop(Pictures.Hydrant, name: "Hydrant") { Active = false },
            [Item.TrashCan] = new Prop(Pictures.TrashCan, name: "Trash can") { Active = false },
        };
        ChooseColor();
    }

    public Item Item { get; private set; }

    public bool HaveObstacle() => Item is Item.Hole or Item.Hydrant or Item.TrashCan;

    public bool HaveLetter() => Item == Item.Letter;

    public SignedColour GetCurrentColor() => colour;

    public void ChooseColor() => SetCurrentColor(Pictures.Colours[Chance.Whole(0, Pictures.Colours.Count)]);

    public void SetCurrentColor(SignedColour next)
    {
        colour = next;
        myImage.Picture = Pictures.Box(next);
    }

    /// <summary>Takes over what stands on the box ahead.</summary>
    public void UpdateObjects(PSP2_BoxBehaviour boxAhead)
    {
        // The picture goes first, so that a letter never shows with the old stone. Clear must come
        // after Put, because it sets the Item that Put reads.
        letterImage.Picture = boxAhead.letterImage.Picture;
        Put(boxAhead.Item);
        boxAhead.Clear();
    }

    /// <summary>
    /// The upper end is exclusive: 2 to 5 gives Hole, Hydrant or TrashCan. It needs these three
    /// side by side in the enum.
    /// </summary>
    public void SpawnObject() => Put((Item)Chance.Whole((int)Item.Hole, (int)Item.TrashCan + 1));

    public void SpawnLetter(Picture letter)
    {
        letterImage.Picture = letter;
        Put(Item.Letter);
    }

    public void Clear() => Put(Item.None);

    protected override void OnCreated()
    {
        Object.Add(myImage);
        Object.Add(items.Values);
    }

    void Put(Item next)
    {
        Item = next;
        foreach (var (kind, it) in items) it.Active = kind == next;
    }
}
