/*
 * Sets up the house with its guests and lets the nested Story lead through the telling. On the
 * first frame Story shows a line and starts to slide the mat down; the TalkBox gets Next for the
 * further lines. With "walks" the mat fades and the man appears, and the call after it loads
 * "EndGame". The button "Leave" goes to the main scene instead.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>In the full house: the friends let the mat down through the roof, and Jesus heals the man on it.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 2));

    public static void Build(Scene scene)
    {
        var lead = new JCP1_SceneController();
        var mat = new Prop(Pictures.HangingMat, at: (-70, 560), scale: 1.6f, name: "Mat");
        var man = new SceneObject("Healed man", at: (-50, -110), scale: 1.15f, active: false) { new FigureView(Cast.ParalyticHealed, Gesture.Hop), new PopIn() };
        // Story changes the same mat and man that are added to the scene below, so both must be
        // the same objects.
        var story = new Story(mat, man, () => lead.LoadScene("EndGame"));
        scene.Add(
            new Prop(Scenery.House),
            new Prop(Pictures.OpenRoof, at: Place.Top(0)),
            Guest(0, -560), Guest(1, -440), Guest(2, -320), Guest(4, 375), Guest(7, 490), Guest(9, 595),
            new SceneObject("Jesus", at: (222, -110), scale: 1.3f) { new FigureView(Cast.Jesus, Gesture.Welcome) { FacesLeft = true } },
            mat,
            man,
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Canvas
            {
                lead,
                story,
                story.Words,
                new SceneObject("Read aloud", at: Place.TopRight(60, 56)) { story.Voice.Button(radius: 42) },
                new SceneObject("Leave", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Home, Lake, () => lead.LoadScene("JesusCuraParalitico1Main"), radius: 42) { Key = Key.Escape, Once = true } },
            });
    }

    /// <summary>
    /// The number is an index into Cast.Crowd. Guests right of the middle face left, toward the
    /// others.
    /// </summary>
    static SceneObject Guest(int who, float x) => new("Guest", at: (x, -110), scale: 1.1f) { new FigureView(Cast.Crowd[who]) { FacesLeft = x > 0 } };

    /// <summary>What Jesus says is told line by line; the last one leads out of the house.</summary>
    sealed class Story : Component
    {
        /// <summary>
        /// Keys for Texts.Get, not the words themselves. Next compares with "walks", so that key
        /// must be changed in both places.
        /// </summary>
        static readonly string[] lines = ["down", "forgiven", "get-up", "walks"];

        readonly SceneObject mat, man;
        readonly Action goOn;
        int line = -1;

        public Story(SceneObject mat, SceneObject man, Action goOn)
        {
            (this.mat, this.man, this.goOn) = (mat, man, goOn);
            Words = new TalkBox(Next);
            Words.Add(Voice);
        }

        public TalkBox Words { get; }

        public SpokenText Voice { get; } = new();

        protected override void OnFirstFrame()
        {
            Next();
            // The same X as where Build places the mat, so it comes straight down, from 560 to -60
            // in 4 seconds.
            mat.SlideTo(new Vector2(-70, -60), 4, Ease.OutSine);
        }

        void Next()
        {
            line++;
            if (line >= lines.Length)
            {
                if (line == lines.Length) goOn();
                return;
            }
            string text = Texts.Get(lines[line]);
            Words.Say("", text);
            Voice.Text = text;
            if (lines[line] != "walks") return;
            mat.FadeTo(0, 0.3f);
            man.Active = true;
        }
    }
}
