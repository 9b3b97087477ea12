namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The mat of Bartimaeus with the tablets. What a finger touches begins to glow, and a letter that is right goes on glowing.</summary>
sealed class Mat : SceneObject
{
    const float Step = 106, Large = 1.25f;

    /// <summary>Seconds from one box to the next until its dots are seen.</summary>
    const float DotsAfter = 5;

    static readonly Template stars = Bursts.Stars();

    readonly Darkness night;
    readonly CCB2_BrailleController chart;
    readonly SceneObject finger = new("Finger");
    readonly Lamp lamp;

    IReadOnlyList<SceneObject> tablets = [];

    public Mat(Darkness night, CCB2_BrailleController chart) : base("Mat", order: 20)
    {
        (this.night, this.chart) = (night, chart);
        lamp = night.Light(finger, 250);
        lamp.IsLit = false;
        night.Add(finger);
        Add(new EachFrame(Glow));
    }

    /// <summary>Empty places for a word's letters, and the tablets below them.</summary>
    public LetterRow Lay(string answer, int others, Action<DragPiece> prepare, Action done, out SceneObject loose)
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
        var word = new LetterRow(answer, at: (0, -30), step: Step) { Tile = letter => Pictures.Tablet(letter, Seen.Dark), Box = Pictures.Hollow, IsJudged = true, OnDone = done, Drag = prepare };
        bool isFirst = others < 5;
        word.ShowWanted(letter => new Image(Pictures.Wanted(letter)), apart: isFirst ? 0 : DotsAfter);
        loose = word.Letters(others, at: (0, isFirst ? -168 : -184), width: 1210, height: 112);
        Scale = new Vector2(isFirst ? Large : 1);                  // there is room for them
        tablets = [.. loose.Children];
        Add(word);
        Add(loose);
        foreach (DropPlace box in word.Boxes) box.onRefused = _ => ShowWhy(box);
        return word;
    }

    /// <summary>A letter has come to its place.</summary>
    public void Praise(SceneObject tablet)
    {
        chart.Keep(tablet.Name[0]);
        stars.Copy(at: tablet.Get<DragPiece>().Place!.Object.WorldPosition);
    }

    /// <summary>Not these dots: those.</summary>
    static void ShowWhy(DropPlace box)
    {
        if (box.IsFull || box.Object.Child("Wanted") is not SceneObject wanted) return;
        wanted.FadeTo(1, 0.2f);
        wanted.PunchScale(new(0.25f), 0.5f);
        box.Object.Mark(isRight: false, at: new(34, 46), seconds: 1.2f);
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
        chart.Touch(touched?.Name[0]);
        lamp.IsLit = touched is not null;
        if (touched is not null) finger.WorldPosition = touched.WorldPosition;
    }
}

/// <summary>A tablet that lies in the dark, is under a finger, or was read: then its letter stands there too.</summary>
enum Seen { Dark, Touched, Read }
