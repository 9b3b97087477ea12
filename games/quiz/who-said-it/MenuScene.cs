namespace Kelmo.Games.QuemDisse;

/// <summary>The house where everybody has said something; who is behind the shutters?</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("quiz-show", new Dress(Shift: 2, Lead: "clarinet"));

    static readonly Picture cloth = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Stroke(Shape.Curve(-900, -120, -470, -66, 0, -60, 470, -66, 900, -120), Chestnut, 8);
        pen.Fill(Shape.Svg($"M-470 -72Q0 -58 470 -72L456 72Q0 86 -456 72Z"), Lake, 10);
    });

    public static void Build(Scene scene)
    {
        var menu = new JDP_Menu();
        Speaker[] people = Content.Read().People;
        SceneObject At(int who, float x, float y) => new Prop(House.Window(people[who].Look, ""), at: (x, y), scale: 1.15f);
        scene.Add(
            new SceneObject("Manager") { new JDP_GameManager { menuTheme = music } },
            new Prop(House.Front),
            At(4, -460, 52), At(3, 460, 52), At(1, -460, -214), At(2, 460, -214),
            new Prop(House.Shut, at: (0, -170), scale: 1.5f),
            new SceneObject("Question", at: (0, -165)) { new Label("?", Ui.Title(210)), new Sway(8) },
            new Prop(cloth, at: Place.Top(120)),
            new StartMenu(menu.playGame, menu.quitGame) { menu });
    }
}
