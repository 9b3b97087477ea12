namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The mat of Bartimaeus with the tablets. What a finger touches begins to glow, and a letter that is right goes on glowing.</summary>
sealed class Mat : SceneObject
{
    const float Step = 106, Large = 1.25f;

    /// <summary>The letter that a place waits for.</summary>
    const string Sought = "Sought";

    static readonly Template stars = Bursts.Stars();

    readonly CCB2_BrailleController chart;
    readonly Person reader = new(Cast.Bartimaeus with { InRight = null }, at: (0, -66), scale: 1.02f, Gesture.Sit);

    IReadOnlyList<SceneObject> tablets = [];
    LetterRow? word;

    /// <summary>A helping hand shows this letter in the chart, where it lights up.</summary>
    public char? Shown { get; set; }

    public Mat(CCB2_BrailleController chart) : base("Mat", order: 20)
    {
        this.chart = chart;
        Add(new EachFrame(Glow));
    }

    /// <summary>Who is behind the mat: blind Bartimaeus between Jesus and a girl.</summary>
    public SceneObject People => new("People", at: (0, -12))
    {
        new Person(Cast.Jesus, at: (-330, 4), scale: 0.54f), new Person(Cast.GirlWithFlower, at: (330, 4), scale: 0.6f), reader,
    };

    /// <summary>
    /// Empty places for a word's letters, and the tablets below them. The first word shows the dots that each place wants. The
    /// second one shows the letters, whose dots stand in the chart. The last one has to be known. Who has lost sees letters and dots.
    /// </summary>
    public LetterRow Lay(string answer, int others, int level, Action<DragPiece> prepare, Action done, out SceneObject loose)
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
        bool isFirst = level == 1;
        word = new LetterRow(answer, at: (0, isFirst ? -78 : -98), step: Step)
        {
            Tile = letter => Pictures.Tablet(letter, Seen.Dark), Box = Pictures.Hollow, IsJudged = true, OnDone = done, Drag = prepare,
        };
        bool isSecret = level == CCB2_GameController.Levels && !Led.HasLost;
        if (!isFirst) foreach (DropPlace box in word.Boxes) box.Object.Add(new SceneObject(Sought, at: (0, -30)) { new Label(box.Object.Name[^1..], Pictures.Sought) });
        if (isSecret) foreach (DropPlace box in word.Boxes) box.Object.Child(Sought)!.Alpha = 0;
        if (isFirst || Led.HasLost) word.ShowWanted(letter => new Image(Pictures.Wanted(letter, isFirst)), apart: 0);
        loose = word.Letters(others, at: (0, isFirst ? -212 : -258), width: 1210, height: 112);
        Scale = new Vector2(isFirst ? Large : 1);                  // there is room for them
        tablets = [.. loose.Children];
        chart.Show(tablets.Select(tablet => tablet.Name[0]));
        Add(word);
        Add(loose);
        foreach (DropPlace box in word.Boxes) box.onRefused = _ => ShowWhy(box);
        return word;
    }

    /// <summary>The hint tells how the word begins.</summary>
    public void TellFirst() => word!.Boxes[0].Object.Child(Sought)?.FadeTo(1, 0.8f);

    /// <summary>A letter has come to its place.</summary>
    public void Praise(SceneObject tablet)
    {
        chart.Keep(tablet.Name[0]);
        reader.Hop(16, 0.4f);
        stars.Copy(at: tablet.Get<DragPiece>().Place!.Object.WorldPosition);
    }

    /// <summary>Not these dots: those. In the last word, this letter.</summary>
    static void ShowWhy(DropPlace box)
    {
        if (box.IsFull || (box.Object.Child("Wanted") ?? box.Object.Child(Sought)) is not SceneObject wanted) return;
        wanted.PunchScale(new(0.25f), 0.5f);
        box.Object.Mark(isRight: false, at: new(34, 46), seconds: 1.2f);
    }

    void Glow()
    {
        char? touched = Shown;
        foreach (SceneObject tablet in tablets)
        {
            DragPiece piece = tablet.Get<DragPiece>();
            if (piece.IsHeld) touched = tablet.Name[0];
            Image image = tablet.Get<Image>();
            Picture now = Pictures.Tablet(tablet.Name[0], piece.Place is not null ? Seen.Read : piece.IsHeld ? Seen.Touched : Seen.Dark);
            if (image.Picture != now) image.Picture = now;
        }
        chart.Touch(touched);
    }
}

/// <summary>A tablet that lies there, is under a finger, or was read: then its letter stands there too.</summary>
enum Seen { Dark, Touched, Read }
