namespace Kelmo.Games.FiguraMaluca;

/// <summary>A hand shows how the first toy is put together, and who doesn't belong there. It begins again until the child plays.</summary>
static class FIGURA_Tutorial
{
    public const string Name = "FIGURA_Tutorial";

    public static void Build(Scene scene)
    {
        Row[] rows = Fair.Rows();
        Toy first = Week.Now.Figures[0];
        var (voice, look) = (new SpokenText(), new Image(first.Whole));
        var whole = new SceneObject("Whole", at: (-450, -310), scale: 1.6f) { look };
        var tick = new Prop(Ui.Right, at: (62, 60), active: false) { new PopIn() };
        var words = new Label("", Ui.Reading(290, 34) with { Weight = Weight.Bold, Height = 130 });
        whole.Add(tick);
        scene.Add([
            .. Fair.Land(), .. Fair.Stack(rows), whole,
            new SceneObject("Sign", at: (-450, 150)) { new Panel(330, 170), words, voice },
            new GuidedHand(Show),
            new Canvas { new WayOn(GoToGame, at: Place.BottomRight(180, 200), radius: 96, icon: Icon.Play), TopRow.Home() }]);

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            WaitingToy.Paint(look, isPainted: false);
            tick.Active = false;
            foreach (Row row in rows) row.Light = Pictures.Lamp;
            Put(0, 3, 1);
            voice.Text = words.Text = Texts.Get("header");
            yield return Wait.RealSeconds(LocalizationManager.Instance.CurrentLanguage == LocalizationLanguage.Spanish ? 4.2f : 2.8f);
            words.Text = Texts.Get("stop");
            yield return hand.Tap(rows[0], () => rows[0].Light = Pictures.GreenLight);
            yield return Wait.RealSeconds(1);
            Put(0, 1, 0);
            yield return hand.Tap(rows[2], () => rows[2].Light = Pictures.GreenLight);
            yield return Wait.RealSeconds(1);
            Put(0, 0, 0);
            yield return hand.Tap(rows[1], () =>
            {
                foreach (Row row in rows) row.Light = Pictures.ShinyGreenLight;
            });
            WaitingToy.Paint(look, isPainted: true);
            tick.Active = true;
            whole.ShakeAngle(12, 1.5f);
            yield return Wait.RealSeconds(3);
            hand.Alpha = 0;
            Put(Board.Grumo, Board.Grumo, Board.Grumo);
            foreach (Row row in rows) row.Light = Pictures.ShinyRedLight;
            words.Text = Texts.Get("grumo");
            voice.Text = Texts.Get("explain");
            yield return Wait.RealSeconds(voice.Seconds + 5);
        }

        void Put(params int[] toys)
        {
            foreach (var (row, toy) in rows.Zip(toys))
                if (row.Shown != toy) row.Show(toy);
        }
    }

    static void GoToGame() => Scenes.Load(BoardScene.Name);
}
