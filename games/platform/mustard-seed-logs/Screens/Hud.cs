/*
 * Puts together what is drawn over the gorge and ties it to the running game. The constructor
 * makes the single parts first, then GM2_HudController, which is handed most of them, and last
 * gives rounds the level cards. All hangs the finished parts in one canvas. The functions handed
 * over ask rounds, Lookout and the game anew at each call, so they follow the level being played.
 */
namespace Kelmo.Games.GraoMostarda2;

/// <summary>What lies over the gorge: buttons, birds and clock, and the cards and panels between two levels.</summary>
sealed class Hud
{
    readonly Rounds rounds;
    readonly Label time = new("", Plate.Style);
    readonly SteerCross cross = new(Steers.Aside);
    readonly SceneObject steering, jump;
    readonly FirstMove move;
    readonly ShownWay help;
    readonly GM2_HudController hud;

    public Hud(Rounds rounds)
    {
        this.rounds = rounds;
        move = new(() => rounds.IsPlaying) { WaitsAgain = true };
        // Has to come before help, which takes the jump button as the place for its hand.
        jump = Jump();
        steering = new("Cross", at: Place.BottomLeft(SteerCross.Corner.Offset.X, 92)) { cross };
        help = new(steering, () => rounds.IsPlaying ? new Vector2(Lookout.Way, 0) : default)
        {
            Act = (jump, () => rounds.IsPlaying && Lookout.Leaves > 0), Walker = () => GM2_GameController.Found?.m_player.Object,
        };
        // GetBird looks for a bird in row Number / 3 at place Number % 3, so bird 4 is the second
        // in the second row. The signs must therefore stay in the order of the numbers, three to a
        // row.
        hud = new()
        {
            Help = help, m_jumpBar = new SceneObject("Strength"), m_timerText = time, Cross = cross, Move = move,
            m_allBirds = [.. Pictures.BirdSigns.Chunk(3).Select(birds => new FoundRow(birds, Place.TopLeft(262, 56), apart: 86))],
            Won = Won(), Lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: rounds.Again, leave: Leave, why: LastPicture.Lost()),
        };
        rounds.Cards = [.. Enumerable.Range(0, 3).Select(i => new GM2_LevPrevController(i, rounds.Play))];
    }

    public Canvas All() => new("GM2_HUD")
    {
        new SceneObject("Time") { hud, move },
        TopRow.Pause("Game"), new Prop(Pictures.Perch, at: Place.TopLeft(262, 56)), hud.m_allBirds, TopRow.Clock(time),
        steering, jump, BirdBelow(), help,
        rounds.Cards, hud.Won, hud.Lost,
    };

    SceneObject Jump()
    {
        // Its own action is empty because the length of the press counts: HoldSignal reports down
        // and up separately.
        var button = new RoundButton(Icon.Jump, Coral, () => { }, radius: 84) { Key = Key.Space, OtherKey = Key.Up, AtOnce = true, Sound = null };
        // The lambdas read hud only when the button is used. While this runs in the constructor
        // hud is still null, so hud.GetJump couldn't be handed over directly.
        return new("Jump", at: Place.BottomRight(112, 106)) { button, new HoldSignal(button) { OnDown = () => hud.GetJump(), OnUp = () => hud.LetJump() } };
    }

    EndPanel Won() => new(Texts.Get("won"), Texts.Get("won.text"), leave: Leave, next: rounds.Next,
        shows: EndPanel.Window([new Prop(Pictures.Above, at: (0, 20), scale: 0.5f), new Prop(Pictures.Branch, at: (0, -70), scale: 0.55f), .. Singing()]));

    /// <summary>Points down when he has jumped past one.</summary>
    static SceneObject BirdBelow()
    {
        var look = new Image(Pictures.BirdSigns[0]);
        var sign = new SceneObject("Sign", active: false)
        {
            new SceneObject("Bird", at: (0, 142)) { look }, new SceneObject("Arrow", at: (0, -24)) { new PointingArrow() },
        };
        // The check hangs on the outer object, not on the sign that it switches on and off.
        return new SceneObject("Bird below", at: Place.Bottom(40))
        {
            sign,
            new EachFrame(() =>
            {
                GM2_BirdScript? bird = Lookout.BirdBelow;
                // Only a bird wholly past the lower edge counts: with the camera at 12 and a half
                // height of 5, one at 6.9 shows the sign, one at 7 doesn't.
                sign.Active = bird is not null && bird.Object.WorldPosition.Y < Camera.Position.Y - Camera.HalfHeight;
                if (bird is not null) look.Picture = Pictures.BirdSigns[bird.Number];
            }),
        };
    }

    /// <summary>They are awake, and out of their nests.</summary>
    static IEnumerable<SceneObject> Singing() => Enumerable.Range(0, 3).Select(i =>
        new SceneObject("Bird", at: ((i - 1) * 130, -64), scale: 1.3f) { Pictures.Birds[i].View(), new Prop(Pictures.Note, at: (44, 92), scale: 0.7f) });

    static void Leave() => Scenes.Load(TopRow.Menu);
}
