namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The friends have brought the man: what is said to him, line by line, and how he stands up.</summary>
static class VictoryScene
{
    const float Floor = -150, Man = -60;

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 2));

    public static void Build(Scene scene)
    {
        Story story = Story.Now;
        var lead = new JCP1_SceneController();
        SceneObject mat = story.ThroughRoof ? new Prop(Pictures.HangingMat, at: (Man, 560), scale: 1.6f) : new Prop(Pictures.Mat, at: (Man, Floor + 16), scale: 1.6f);
        var healed = new SceneObject("Healed man", at: (Man, Floor), scale: 1.15f, active: false) { new FigureView(Cast.ParalyticHealed, Gesture.Hop), new PopIn() };
        var telling = new Telling(story, mat, healed, () => lead.LoadScene("EndGame"));
        scene.Add(
            new Prop(story.Scenery, at: (0, 108), scale: 1.3f),          // its floor is seen above the words
            new SceneObject("Friends") { story.ThroughRoof ? [new Prop(Pictures.OpenRoof, at: Place.Top(0))] : Row(Cast.FourFriends, -570, 102, 1.05f) },
            new SceneObject("Guests") { story.ThroughRoof ? Row(Cast.Crowd.Take(3), -560, 120, 1.1f) : [], Row(Cast.Crowd.Skip(6).Take(2), 490, 110, 1.1f) },
            new SceneObject("Healers") { story.Healers.Select((name, i) => new SceneObject(name, at: (222 + i * 125, Floor), scale: 1.3f) { Named.View(name, facesLeft: true) }).Reverse() },
            mat,
            healed,
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Canvas
            {
                lead,
                telling,
                telling.Words,
                new SceneObject("Read aloud", at: Place.TopRight(60, 56)) { telling.Voice.Button(radius: 42) },
                TopRow.Home(),
            });
    }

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
        Words = new TalkBox(Next) { Voice };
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
        if (next == story.Tells.Length) goOn();
        if (next >= story.Tells.Length) return;
        Voice.Text = story.Tells[next++].Now;
        Words.Say("", Voice.Text);
        if (next < story.Tells.Length) return;
        mat.FadeTo(0, 0.3f);
        healed.Active = true;
    }
}
