namespace Kelmo.Games.QuemDisse;

/// <summary>A large bubble with what somebody has said, as a picture and in words. It has no tail until somebody was tapped: it would point at him.</summary>
public sealed class Said : SceneObject
{
    const float Width = 690, Height = 344, PictureHeight = 232, Large = 170, Beside = 130, LandSize = 0.53f, Swings = 0.35f, TailLength = 46, Slides = 256, MostTurned = 28;

    static readonly SKColor shadow = Mix(Plum, Night, 0.5f);

    static readonly Picture
        bubble = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-Width / 2, -Height / 2, Width, Height, 84), Milk, 9);
        }),
        tail = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Round(5, -36, -30, 36, -30, 4, TailLength), Milk, 0);
        });

    readonly Label words = new("", Ui.Reading(Width - 90, 32) with { Weight = Weight.SemiBold, Height = 74 });
    readonly Image about = new();
    readonly SceneObject pointer = new Prop(tail, at: (0, 6 - Height / 2), name: "Tail", active: false);

    public Said(Place at) : base("Said", at)
    {
        Add([
            pointer, new Prop(bubble),
            new SceneObject("About", at: (0, Height / 2 - 20 - PictureHeight / 2)) { about }, new SceneObject("Words", at: (0, -118)) { words }
        ]);
        Add(Voice);
    }

    public SpokenText Voice { get; } = new();

    /// <summary>Where it was said: somebody beside what he speaks about. As long as one has to find out who, he is a shadow.</summary>
    public static Picture InItsLand(Picture land, Figure who, bool isKnown, Picture about) => Pen.Draw(pen =>
    {
        const float Wide = Width - 44, Ground = PictureHeight / 2 - 8, Tall = 205;
        Picture person = Pen.Draw(inner => (who with { Mood = Mood.Laugh }).Draw(inner, Pose.Stand, shadow: false));
        float size = MathF.Min(1, Tall / person.Bounds.Height);
        pen.Inside(Shape.Box(-Wide / 2, -PictureHeight / 2, Wide, PictureHeight, 66), () =>
        {
            pen.At(0, -36, LandSize, () => land.Draw(pen.Canvas));
            pen.At(Beside, Ground - Large / 2, 1, () => Ui.Centred(about, Large).Draw(pen.Canvas));
            pen.At(-Beside, Ground, size, () =>
            {
                (isKnown ? person : Ui.Silhouette(person, shadow, rim: 6)).Draw(pen.Canvas);
                if (!isKnown) new TextBlock("?", new TextStyle(110, Milk, Weight.Bold)).Draw(pen.Canvas, 0, -person.Bounds.Height * 0.55f);
            });
        });
    });

    /// <param name="about">What it is about.</param>
    public void Say(string line, Picture about)
    {
        Show(line, about);
        Voice.Text = line;
    }

    /// <summary>Writes a line into the bubble without saying it.</summary>
    public void Show(string line, Picture about)
    {
        pointer.Active = false;
        this.about.Picture = about;
        this.about.Object.PunchScale(new(0.05f), 0.4f, vibrato: 4);
        words.Text = line;
    }

    /// <summary>The shadow was he.</summary>
    public void Reveal(Picture known)
    {
        about.Picture = known;
        about.Object.PunchScale(new(0.05f), 0.4f, vibrato: 4);
    }

    /// <summary>A tail grows towards whoever was tapped: it was he. It ends above the faces.</summary>
    public void PointTo(Vector2 speaker)
    {
        if (!pointer.Active)
        {
            pointer.StopTweens();
            (pointer.Active, pointer.Angle, pointer.Scale) = (true, 0, new Vector2(1, 0.1f));
        }
        pointer.X = Math.Clamp(ToOwn(speaker).X, -Slides, Slides);
        Vector2 way = speaker - pointer.WorldPosition;
        pointer.TurnTo(Math.Clamp(MathF.Atan2(way.X, -way.Y) * 180 / MathF.PI, -MostTurned, MostTurned), Swings, Ease.OutBack);
        pointer.ScaleTo(1, Swings);
    }
}
