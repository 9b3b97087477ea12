namespace Kelmo.Games.Casamento2;

/// <summary>The long table, whoever sits at it, and the aim.</summary>
static class GameScene
{
    const int Hearts = 5;
    const float Seconds = 150, FaceRadius = 62;

    /// <summary>A cake, where no face and no button is.</summary>
    public static readonly Vector2 OnTheTable = new(0, -206);

    static readonly IReadOnlyList<Vector2>
        front = [new(-375, -40), new(-125, -40), new(125, -40), new(375, -40)],
        behind = [new(-250, 118), new(0, 118), new(250, 118)];

    /// <summary>First only rascals, who sat down before the guests came: there a child learns to tap in time.</summary>
    static readonly IReadOnlyList<(IReadOnlyList<Vector2> Seats, int Intruders)> rounds =
        [([front[0], front[2], behind[1]], 3), ([.. front, behind[1]], 3), ([.. front, .. behind], 3), ([.. front, .. behind], 4)];

    public static void Build(Scene scene)
    {
        var game = new PBC2_GameManager { m_gameDuration = Seconds };
        SceneObject[] groups = [.. rounds.Select((round, i) => Group(round.Seats, round.Intruders, isFirst: i == 0))];
        var guests = new PBC2_GuestManager
        {
            m_guestsSettings = [.. Looks.Guests, .. Looks.Intruders],
            m_groups = [.. groups.Select(group => group.Get<PBC2_GuestGroup>())],
            m_wrongHitsToLose = Hearts,
            m_smokeTemplate = new Template(() => new SceneObject("Smoke") { new PBC2_Smoke() }),
        };
        var aim = new PBC2_AimController { m_timeToMove = 2.6f };
        SceneObject host = new("Host") { guests };
        host.IsFarOff = true;                                         // the first group knows its own looks
        scene.Add(
            new SceneObject("Game") { game }, host,
            new SceneObject("Sound") { new PBC2_AudioManager() },
            new Prop(Pictures.Hall));
        scene.Add(groups);
        SceneObject table = Feast.Table();
        scene.Add(table);
        scene.Add(
            new SceneObject("Effects") { new Effects() },
            new SceneObject("Aim", order: 30) { aim, new Image(Pictures.Aim) },
            new SceneObject("Help", order: 40) { new ShownHit { Aim = aim, Tart = table.Child("Tart")! } },
            new Hud(rounds.Select(round => round.Intruders), Hearts));
    }

    static SceneObject Group(IReadOnlyList<Vector2> seats, int intruders, bool isFirst)
    {
        SceneObject[] back = [.. seats.Where(behind.Contains).Select(Seat)], near = [.. seats.Where(front.Contains).Select(Seat)];
        var group = new PBC2_GuestGroup
        {
            Guests = [.. back.Concat(near).Select(seat => seat.Get<PBC2_Guest>())],
            IntruderCount = intruders,
            Looks = intruders == seats.Count ? Looks.Intruders : [.. Looks.Guests, .. Looks.Intruders],
        };
        SceneObject all = new("Guests", active: false) { group, back, Feast.BackTable(), near };
        all.IsFarOff = !isFirst;
        return all;
    }

    static SceneObject Seat(Vector2 face) => new("Guest", at: face)
    {
        new PBC2_Guest { m_animationSpeed = 8 }, new Image(), new CircleCollider(FaceRadius) { IsSolid = false },
    };
}
