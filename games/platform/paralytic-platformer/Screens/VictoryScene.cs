/*
 * Puts the closing scene together and runs its telling. The constructor picks the mat and makes
 * the healed man, hidden at first, and gives both to a Telling; All lists everything for Build to
 * add. Telling shows the first line on its first frame and hands Next to the TalkBox for the
 * others. The last line fades the mat and shows the man, and a further call loads "EndGame".
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The friends have brought the man: what is said to him, line by line, and how he stands up.</summary>
sealed class VictoryScene
{
    const float Floor = -150, Middle = -60;

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 2));

    readonly Story story = Story.Now;
    readonly JCP1_SceneController lead = new();
    readonly SceneObject mat, healed;
    readonly Telling telling;

    VictoryScene()
    {
        // Through the roof the mat starts at 560, high above the floor, and Telling slides it down
        // to -100. Otherwise it lies 16 above the floor from the start and doesn't move.
        mat = story.ThroughRoof ? new Prop(Team.Now.HangingMat, at: (Middle, 560), scale: 1.6f) : new Prop(Team.Now.Mat, at: (Middle, Floor + 16), scale: 1.6f);
        healed = new("Healed man", at: (Middle, Floor), scale: 1.15f, active: false) { new FigureView(story.Healed, Gesture.Hop), new PopIn() };
        telling = new(story, mat, healed, () => lead.LoadScene("EndGame"));
    }

    public static void Build(Scene scene) => scene.Add(new VictoryScene().All());

    SceneObject[] All() =>
    [
        new Prop(story.Scenery, at: (0, 108), scale: 1.3f),               // its floor is seen above the words
        Friends(), Guests(), Healers(), mat, healed,
        new SceneObject("Music") { new BackgroundMusic(music) },
        new Canvas
        {
            lead, telling, telling.Words, TopRow.Home(),
            new SceneObject("Read aloud", at: Place.TopRight(60, 56)) { telling.Voice.Button(radius: 42) },
        },
    ];

    SceneObject Friends() => new("Friends") { story.ThroughRoof ? [new Prop(Pictures.OpenRoof, at: Place.Top(40))] : Row(Cast.FourFriends, -570, 102, 1.05f) };

    SceneObject Guests() => new("Guests")
    {
        story.ThroughRoof ? Row(Cast.Crowd.Take(3), -560, 120, 1.1f) : [], Row(Cast.Crowd.Skip(6).Take(2), 490, 110, 1.1f),
    };

    /// <summary>The first one in front.</summary>
    SceneObject Healers() => new("Healers")
    {
        story.Healers.Select((name, i) => new SceneObject(name, at: (222 + i * 125, Floor), scale: 1.3f) { Named.View(name, facesLeft: true) }).Reverse(),
    };

    /// <summary>
    /// The first one stands at x, each next one further right: 490 with 110 apart gives 490 and
    /// 600. The sign of x turns the whole row, so that people on the right face left.
    /// </summary>
    static IEnumerable<SceneObject> Row(IEnumerable<Figure> people, float x, float apart, float size) =>
        people.Select((who, i) => new SceneObject("Somebody", at: (x + i * apart, Floor), scale: size) { new FigureView(who) { FacesLeft = x > 0 } });
}

/// <summary>Shows and says a line after the other. With the last one the man stands up; after it he runs.</summary>
sealed class Telling : Component
{
    const float SecondsDown = 4;

    readonly Story story;
    readonly SceneObject mat, healed;
    readonly Action goOn;
    int next;

    public Telling(Story story, SceneObject mat, SceneObject healed, Action goOn)
    {
        (this.story, this.mat, this.healed, this.goOn) = (story, mat, healed, goOn);
        // Voice is there already, as property initializers run before the body of the constructor.
        Words = new TalkBox(Next) { Voice };
        SceneObject way = Words.Child("Next")!;
        way.Add(WayOn.HandFor(way));
    }

    public TalkBox Words { get; }

    public SpokenText Voice { get; } = new();

    protected override void OnFirstFrame()
    {
        Next();
        if (story.ThroughRoof) mat.SlideTo(new Vector2(mat.X, -100), SecondsDown, Ease.OutSine);
    }

    void Next()
    {
        // With three lines, the third call raises next to 3 and goes on to fade the mat below; the
        // fourth finds 3 == 3 and leaves. Without lines the first frame leaves at once.
        if (next == story.Tells.Length) goOn();
        if (next >= story.Tells.Length) return;
        Voice.Text = story.Tells[next++].Now;
        Words.Say("", Voice.Text);
        if (next < story.Tells.Length) return;
        mat.FadeTo(0, 0.3f);
        healed.Active = true;
    }
}
