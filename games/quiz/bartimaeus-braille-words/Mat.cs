namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The mat of Bartimaeus with the tablets. What a finger touches begins to glow, and a letter that is right goes on glowing.</summary>
sealed class Mat : SceneObject
{
    const float Step = 106, Large = 1.25f, Tall = 1.08f;

    readonly Darkness night;
    readonly SceneObject finger = new("Finger");
    readonly Lamp lamp;

    IReadOnlyList<SceneObject> tablets = [];

    public Mat(Darkness night) : base("Mat", order: 20)
    {
        this.night = night;
        lamp = night.Light(finger, 250);
        lamp.IsLit = false;
        night.Add(finger);
        Add(new EachFrame(Glow));
    }

    /// <summary>Empty places for a word's letters, and the tablets below them.</summary>
    public LetterRow Lay(string answer, int others, Action<DragPiece> prepare, Action done, out SceneObject loose)
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
        var word = new LetterRow(answer, at: (0, 18), step: Step) { Tile = letter => Pictures.Tablet(letter, Seen.Dark), Box = Pictures.Hollow, IsJudged = true, OnDone = done, Drag = prepare };
        foreach (DropPlace box in word.Boxes)
            if ("ÁÉÍÓÚ".Contains(box.Object.Name[^1])) box.Object.Add(new Prop(Pictures.Accent, at: (0, 26)));
        bool isOneRow = word.Boxes.Count + others < 12;
        loose = word.Letters(others, at: (0, isOneRow ? -146 : -164), width: 1190, height: isOneRow ? 112 : 226);
        foreach (SceneObject tablet in loose.Children) tablet.Y *= Tall;
        Scale = new Vector2(others < 5 ? Large : 1);                  // there is room for them
        tablets = [.. loose.Children];
        Add(word);
        Add(loose);
        return word;
    }

    void Glow()
    {
        SceneObject? touched = null;
        foreach (SceneObject tablet in tablets)
        {
            DragPiece piece = tablet.Get<DragPiece>();
            if (piece.IsHeld) touched = tablet;
            Image image = tablet.Get<Image>();
            Picture now = Pictures.Tablet(tablet.Name[0], piece.Place is not null ? Seen.Read : piece.IsHeld ? Seen.Touched : Seen.Dark);
            if (image.Picture == now) continue;
            image.Picture = now;
            if (piece.Place is not null) night.Light(tablet, 130);
        }
        lamp.IsLit = touched is not null;
        if (touched is not null) finger.WorldPosition = touched.WorldPosition;
    }
}

/// <summary>A tablet that lies in the dark, is under a finger, or was read: then its letter stands there too.</summary>
enum Seen { Dark, Touched, Read }
