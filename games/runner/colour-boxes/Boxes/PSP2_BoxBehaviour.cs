namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>What can stand on a box. All but the letter are in the way.</summary>
public enum Item { None, Letter, Hole, Hydrant, TrashCan }

/// <summary>One place of the board. Boxes don't move: colour and item go from place to place.</summary>
public sealed class PSP2_BoxBehaviour : Component
{
    /// <summary>The size of a box that counts now, and of all others.</summary>
    public const float Near = 1.06f, Far = 0.8f;

    /// <summary>How fast a box grows large and bright, or small and pale.</summary>
    const float LightSeconds = 0.35f;

    static readonly Item[] inTheWay = [Item.Hole, Item.Hydrant, Item.TrashCan];

    readonly Image myImage = new(), paleImage = new(), letterImage = new();
    readonly SceneObject letter, bright = new("Bright"), pale = new("Pale");
    readonly Dictionary<Item, SceneObject[]> items;

    SignedColour colour = Pictures.Colours[0];

    /// <param name="isNear">The next jump can land here, or Nuva stands here: only those boxes are large and bright.</param>
    public PSP2_BoxBehaviour(bool isNear)
    {
        IsNear = isNear;
        letter = new SceneObject("Letter", at: (0, 52), active: false) { new Image(Pictures.Halo), new SceneObject("Stone") { letterImage, new Sway(6) } };
        items = inTheWay.ToDictionary(it => it, it => new SceneObject[]
        {
            new Prop(Pictures.Pale(Pictures.Of(it)), name: $"Pale {it}", active: false), new Prop(Pictures.Of(it), name: $"{it}", active: false),
        });
        items[Item.Letter] = [letter];
        ChooseColor();
    }

    public Item Item { get; private set; }

    /// <summary>Seen with the next jump.</summary>
    public bool IsNear { get; set; }

    float Light => IsNear ? 1 : 0;

    Vector2 Size => new(IsNear ? Near : Far);

    public bool HaveObstacle() => Item is Item.Hole or Item.Hydrant or Item.TrashCan;

    public bool HaveLetter() => Item == Item.Letter;

    public SignedColour GetCurrentColor() => colour;

    public void ChooseColor() => SetCurrentColor(Pictures.Colours[Chance.Whole(0, Pictures.Colours.Count)]);

    public void SetCurrentColor(SignedColour next)
    {
        colour = next;
        myImage.Picture = Pictures.Box(next);
        paleImage.Picture = Pictures.Pale(myImage.Picture);
    }

    /// <summary>Takes over what stands on the box ahead.</summary>
    public void UpdateObjects(PSP2_BoxBehaviour boxAhead)
    {
        letterImage.Picture = boxAhead.letterImage.Picture;
        Put(boxAhead.Item);
        boxAhead.Clear();
    }

    /// <summary>It looks like the box ahead and takes on the light and size of its own place.</summary>
    public void TakeLight(PSP2_BoxBehaviour boxAhead)
    {
        bright.StopTweens();
        bright.Alpha = boxAhead.bright.Alpha;
        if (bright.Alpha != Light) bright.FadeTo(Light, LightSeconds);
        Object.StopTweens();
        Object.Scale = boxAhead.Object.Scale;
        if (Object.Scale != Size) Object.ScaleTo(Size, LightSeconds);
    }

    public void SpawnObject() => Put((Item)Chance.Whole((int)Item.Hole, (int)Item.TrashCan + 1));

    public void SpawnLetter(Picture letter)
    {
        letterImage.Picture = letter;
        Put(Item.Letter);
    }

    public void Clear() => Put(Item.None);

    protected override void OnCreated()
    {
        (bright.Alpha, Object.Scale) = (Light, Size);
        pale.Add(paleImage);
        bright.Add(myImage);
        foreach (Item it in inTheWay)
        {
            pale.Add(items[it][0]);
            bright.Add(items[it][1]);
        }
        Object.Add([pale, bright, letter]);
    }

    void Put(Item next)
    {
        Item = next;
        foreach (var (kind, looks) in items)
            foreach (SceneObject it in looks) it.Active = kind == next;
    }
}
