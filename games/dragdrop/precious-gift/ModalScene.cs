/*
 * Builds the panels of the scene that ObjectiveModalManager.Show lays over the game. They are all
 * made at once and inactive; the manager wakes the one for the type it was given and removes the
 * scene at the next new touch. A task dims the game and shows a picture being carried to its
 * place, while a finished objective leaves the game in view behind stars and a banner.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>What comes next, in a picture and a few words; or a few words only, below what has just been done.</summary>
static class ModalScene
{
    /// <summary>
    /// Static fields are set in the order written here, so sheep must come before shadow, and star
    /// before hole, which are made from them.
    /// </summary>
    static readonly Picture
        sheep = Pictures.Piece("Sheep"), shadow = Pictures.ShadowOf(sheep),
        star = Pictures.Decoration("Star"), hole = Pictures.HoleFor(star), heart = Pictures.Decoration("Heart Coral");

    public static void Build(Scene scene)
    {
        // Must keep the order of ModalsType, which the manager uses as the index: ObjectiveTwo is
        // 2 and opens "present".
        SceneObject[] panels =
        [
            Task("stable", new Prop(shadow, at: (200, 0), scale: 1.6f), TutorialPage.Carry(new Prop(sheep, at: (-200, 0), scale: 1.6f), new(200, 0))),
            Done("stable.done"),
            Task("present",
                new Prop(Pictures.Box, at: (150, -12), scale: 0.62f),
                new Prop(hole, at: (70, -24), scale: 1.5f), new Prop(heart, at: (230, -24), scale: 1.5f),
                TutorialPage.Carry(new Prop(star, at: (-260, -10), scale: 1.5f), new(70, -24))),
            Done("present.done"),
        ];
        scene.Add(new Canvas("Modal") { new ObjectiveModalManager { Modals = panels }, panels });
    }

    static SceneObject Task(string term, params SceneObject[] pictures) => new(term, active: false)
    {
        Ui.Dimmed(),
        new Panel(900, 520),
        new PopIn(),
        new SpokenText(Texts.Get(term)),
        new SceneWindow(780, 270, pictures) { Y = 80 },
        new SceneObject("Text", at: (0, -170)) { new Label(Texts.Get(term), Ui.Reading(600, 34)) },
        On((400, -216)),
    };

    /// <summary>For eyes that look for a button: every other touch closes the panel, too.</summary>
    static WayOn On(Place at) => new(() => { }, at, radius: 60);

    /// <summary>Leaves the picture free. A tap anywhere closes it.</summary>
    static SceneObject Done(string term) => new(term, active: false)
    {
        new TapArea(1280, 720),
        new PlayAtStart(Sounds.Effect("party")),
        new SpokenText(Texts.Get(term)) { Delay = 0.6f },
        new SceneObject("Stars", at: Place.Top(-20))
        {
            new Particles(Bursts.Star, Pictures.Dot, Bursts.Star)
            {
                // A star flies 330 times 3.4, about 1120, which is more than the 720 of the tap
                // area's height.
                Rate = 16, Room = new Vector2(1280, 0), Speed = 330, Direction = -90, Spread = 16, Seconds = 3.4f, IsUnderWay = true,
            },
        },
        new SceneObject("Banner", at: Place.Bottom(92))
        {
            new PopIn(), new Panel(820, 130),
            new SceneObject("Text") { new Label(Texts.Get(term), new TextStyle(48, Cocoa, Weight.Bold) { Width = 740, Lines = 1 }) },
        },
        On(WayOn.Corner),
    };
}
