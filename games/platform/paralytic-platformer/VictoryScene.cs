namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>In the full house: the friends let the mat down through the roof, and Jesus heals the man on it.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 2));

    public static void Build(Scene scene)
    {
        var lead = new JCP1_SceneController();
        var mat = new Prop(Pictures.HangingMat, at: (-40, 560), name: "Mat");
        var man = new SceneObject("Healed man", at: (-40, -110), scale: 1.15f, active: false) { new FigureView(Cast.ParalyticHealed, Gesture.Hop), new PopIn() };
        var story = new Story(mat, man, () => lead.LoadScene("EndGame"));
        scene.Add(
            new Prop(Scenery.House),
            new Prop(Pictures.OpenRoof, at: Place.Top(0)),
            Guest(0, -560), Guest(1, -440), Guest(2, -320), Guest(4, 350), Guest(7, 470), Guest(9, 580),
            new SceneObject("Jesus", at: (190, -110), scale: 1.3f) { new FigureView(Cast.Jesus, Gesture.Welcome) { FacesLeft = true } },
            mat,
            man,
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Canvas
            {
                lead,
                story,
                story.Words,
                new SceneObject("Leave", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Home, Lake, () => lead.LoadScene("JesusCuraParalitico1Main"), radius: 42) { Key = Key.Escape, Once = true } },
            });
    }

    static SceneObject Guest(int who, float x) => new("Guest", at: (x, -110), scale: 1.1f) { new FigureView(Cast.Crowd[who]) { FacesLeft = x > 0 } };

    /// <summary>What Jesus says is told line by line; the last one leads out of the house.</summary>
    sealed class Story : Component
    {
        static readonly string[] lines = ["down", "forgiven", "get-up", "walks"];

        readonly SceneObject mat, man;
        readonly Action goOn;
        readonly SpokenText voice = new();
        int line = -1;

        public Story(SceneObject mat, SceneObject man, Action goOn)
        {
            (this.mat, this.man, this.goOn) = (mat, man, goOn);
            Words = new TalkBox(Next);
            Words.Add(voice);
        }

        public TalkBox Words { get; }

        protected override void OnFirstFrame()
        {
            Next();
            mat.SlideTo(new Vector2(-40, -70), 4, Ease.OutSine);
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
            voice.Text = text;
            if (lines[line] != "walks") return;
            mat.FadeTo(0, 0.3f);
            man.Active = true;
        }
    }
}
