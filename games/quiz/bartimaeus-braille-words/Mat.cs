namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The mat of Bartimaeus with the tablets. What a finger touches begins to glow, and a letter that is right goes on glowing.</summary>
sealed class Mat : SceneObject
{
    const float Step = 106, Large = 1.25f;

    /// <summary>Seconds from one box to the next until its dots are seen.</summary>
    const float DotsAfter = 5;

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
        var word = new LetterRow(answer, at: (0, -12), step: Step) { Tile = letter => Pictures.Tablet(letter, Seen.Dark), Box = Pictures.Hollow, IsJudged = true, OnDone = done, Drag = prepare };
        bool isFirst = others < 5;
        word.ShowWanted(letter => new Image(Pictures.Wanted(letter)), apart: isFirst ? 0 : DotsAfter);
        loose = word.Letters(others, at: (0, -168), width: 1210, height: 112);
        Scale = new Vector2(isFirst ? Large : 1);                  // there is room for them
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
