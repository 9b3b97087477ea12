/*
 * Assembles the level and ties its parts together: the window gets the light its panes colour, and
 * the controller gets the window's whole picture and its LayOut. When the controller reports the
 * window whole, the voice takes new text and the friends cheer and step aside.
 */
namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The window between two friends, who hold up the next panes.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var voice = new SpokenText(Texts.Get("fit"));
        var time = new Label(ClockText.Long(TJ1_GameController.Minutes * 60), Plate.Style);
        var light = new ColouredLight();
        var window = new Window(light);
        Person[] friends = [Hall.Holding(Hall.Peter, -1), Hall.Holding(Hall.John, 1)];
        var game = new TJ1_GameController
        {
            m_finalImage = window.Whole, LayOut = window.LayOut,
            OnWhole = () =>
            {
                voice.Text = Texts.Get("whole");
                foreach (Person friend in friends)
                {
                    friend.View.Do(Gesture.Cheer);
                    // The sign of X sends each friend outwards: from -200 to -262, from 200 to
                    // 262.
                    friend.MoveTo(friend.Position + new Vector2(MathF.Sign(friend.X) * 62, 0), 1);      // one steps back, and the window is wider
                }
            },
        };
        SceneObject clock = TopRow.Clock(time);
        // The controller is a component of the clock's object, so it enters the scene with the
        // clock in the canvas.
        clock.Add(game);
        scene.Add(
            new SceneObject("Sound") { voice, new BackgroundMusic(Hall.Music) },
            new Prop(Pictures.Room), light,
            new SceneObject("Friends") { friends },
            window,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(window.Pieces, window.Slots, () => game.IsPlaying, leads: true) },
            new Canvas { TopRow.Pause("Game"), clock });
    }
}
