/*
 * Puts the game scene together: three groups of seats, the managers, the aim, the effects and the
 * display on top. The rounds table decides who sits where, and from it come the groups, the cards
 * before the rounds and the number of intruders to find. Build makes the groups first, since the
 * guest manager needs them in the order of the rounds. They start inactive, and the manager
 * switches them on one after another.
 */
using Engine.Physics;

namespace Kelmo.Games.Casamento2;

/// <summary>The long table, whoever sits at it, and the aim.</summary>
static class GameScene
{
    const int Hearts = 5;
    const float Seconds = 150, FaceRadius = 62;

    /// <summary>A place where no face and no button is.</summary>
    public static readonly Vector2 OnTheTable = new(60, -250);

    /// <summary>
    /// Middles of the faces. The back row sits in the gaps of the front row, so that no face hides
    /// another.
    /// </summary>
    static readonly IReadOnlyList<Vector2>
        front = [new(-375, -40), new(-125, -40), new(125, -40), new(375, -40)],
        behind = [new(-250, 118), new(0, 118), new(250, 118)];

    /// <summary>First only rascals, who sat down before the guests came: there a child learns to tap in time.</summary>
    static readonly IReadOnlyList<(IReadOnlyList<Vector2> Seats, int Intruders)> rounds =
        [([front[0], front[2], behind[1]], 3), ([.. front, behind[1]], 3), ([.. front, .. behind], 4)];

    public static void Build(Scene scene)
    {
        var game = new PBC2_GameManager { m_gameDuration = Seconds };
        // The index in this array is the round's number: the manager switches groups on by it, and
        // the first also gets special treatment.
        SceneObject[] groups = [.. rounds.Select((round, i) => Group(round.Seats, round.Intruders, isFirst: i == 0))];
        var guests = new PBC2_GuestManager
        {
            m_guestsSettings = [.. Looks.Guests, .. Looks.Intruders],
            m_groups = [.. groups.Select(group => group.Get<PBC2_GuestGroup>())],
            m_wrongHitsToLose = Hearts,
            m_smokeTemplate = new Template(Smoke),
        };
        var aim = new PBC2_AimController { m_timeToMove = 2.6f };
        SceneObject host = new("Host") { guests };
        host.IsFarOff = true;                                         // the first group knows its own looks
        scene.Add(
            new SceneObject("Game") { game }, host,
            new SceneObject("Sound") { new PBC2_AudioManager() },
            new Prop(Pictures.Hall), Feast.Musicians());
        scene.Add(groups);
        scene.Add(Feast.Table());
        scene.Add(
            new SceneObject("Effects") { new Effects() },
            new SceneObject("Aim", order: 30) { aim, new Image(Pictures.Aim) },
            new SceneObject("Help", order: 40) { new FirstHit { Aim = aim } },
            Hud());
    }

    /// <summary>
    /// Makes the seats of one round, inactive until the manager calls ActivateGroup.
    /// </summary>
    static SceneObject Group(IReadOnlyList<Vector2> seats, int intruders, bool isFirst)
    {
        // Seats are sorted into rows by comparing positions, so a round may use only positions
        // from the two lists; one from elsewhere would be left out silently.
        SceneObject[] back = [.. seats.Where(behind.Contains).Select(Seat)], near = [.. seats.Where(front.Contains).Select(Seat)];
        // Where intruders fill the seats, as in the first round with 3 of 3, the guests' looks are
        // left out, for none can be chosen. The second round has 3 in 5 seats and needs both
        // kinds.
        var group = new PBC2_GuestGroup
        {
            Guests = [.. back.Concat(near).Select(seat => seat.Get<PBC2_Guest>())],
            IntruderCount = intruders,
            Looks = intruders == seats.Count ? Looks.Intruders : [.. Looks.Guests, .. Looks.Intruders],
        };
        // The order matters: the back table belongs behind the front row and before the back row.
        SceneObject all = new("Guests", active: false) { group, back, Feast.BackTable(), near };
        all.IsFarOff = !isFirst;
        return all;
    }

    /// <summary>
    /// The middle of the face is the seat's own position, so the circle lies around the face. At 8
    /// pictures a second the 8 pictures of a movement take one second.
    /// </summary>
    static SceneObject Seat(Vector2 face) => new("Guest", at: face) { new PBC2_Guest { m_animationSpeed = 8 }, new Image(), new CircleCollider(FaceRadius) { IsSolid = false } };

    static SceneObject Smoke()
    {
        var smoke = new PBC2_Smoke();
        return new SceneObject("Smoke", order: 20) { smoke, new Flipbook([.. Pictures.Smoke.Select(puff => (puff, 0.09f))]) { Once = true, OnEnd = smoke.Destroy } };
    }

    static Canvas Hud()
    {
        var time = new Label("", Plate.Style);
        var white = new SceneObject("White") { new Curtain(Milk) };
        white.Alpha = 0;
        // Declared before it exists because the buttons below call it and it in turn needs their
        // panels. The buttons read the variable only when clicked, and by then it is set.
        PBC2_UIManager ui = null!;
        SceneObject[] begin = [.. rounds.Select((round, i) => RoundCard.Make(i, round.Intruders, () => ui.OnRoundBeginClick()))];
        // The story of the win may have several parts; each gets its own panel, and going on is
        // left to the interface.
        SceneObject[] won = [.. Texts.Story("won").Select(words => new EndPanel(Texts.Get("won"), words.Now, leave: PBC2_UIManager.OnExitClick, next: () => ui.OnRoundWinClick()))];
        EndPanel late = LastPicture.Lost("late", Why.Time), lost = LastPicture.Lost("lost", Why.Hearts);
        ui = new PBC2_UIManager
        {
            m_whiteImage = white, m_timer = new Timer { TextSink = time }, m_xMarks = TopRow.Hearts(Hearts),
            m_intruderCountText = new Tally(Pictures.GrumoHead, at: Place.TopRight(290, 52)),
            m_roundBeginPopup = begin, m_roundWinPopup = won, m_timeoutPopup = late, m_losePopup = lost,
        };
        foreach (SceneObject end in won.Append(late).Append(lost)) end.Find<Curtain>()!.Colour = SKColor.Empty;              // the white is enough
        // Only the card of the first round is left out here, as it is needed at once.
        foreach (SceneObject later in begin.Skip(1).Concat(won).Append(late).Append(lost)) later.IsFarOff = true;
        return new Canvas("Hud")
        {
            ui, ui.m_timer,
            TopRow.Pause(WeddingFeastIntruders.Game), ui.m_xMarks, ui.m_intruderCountText, TopRow.Clock(time),
            white, begin, won, late, lost,
        };
    }
}
