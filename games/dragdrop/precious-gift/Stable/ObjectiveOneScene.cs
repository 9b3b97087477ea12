/*
 * Builds the scene in which guests are carried from a shelf to their shadow. There is a single
 * place for everybody: the tutorial controller gives it the PieceID of whoever is wanted, and the
 * carrying, the help and the shaking shadow go by that id. A guest's index in the JSON list is its
 * id throughout, so visitors, pieces and shadows must keep the same order. Wanted is worked out
 * anew at each reading and so follows the place.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>The stable with the shadow of who is wanted; below, everybody waits on a shelf.</summary>
sealed class ObjectiveOneScene
{
    const float Shelf = -270;

    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "musicbox"));

    readonly Visitor[] visitors = [.. GameFiles.Here.Json<Guest[]>("guests.json").Select((guest, id) => new Visitor(guest, id))];
    readonly PuzzlePiece[] pieces;
    readonly SceneObject[] shadows;
    readonly PuzzlePiecePlace place = new();
    readonly Label name = new("", new TextStyle(38, Cocoa, Weight.Bold) { Width = 240, Lines = 1 });
    readonly SpokenText voice = new();
    readonly SceneObject sign;
    readonly PiecesTutorialController wanted;
    readonly PuzzlePiecesController carrying;

    ObjectiveOneScene()
    {
        pieces = [.. visitors.Select(visitor => visitor.Piece)];
        shadows = [.. visitors.Select(visitor => visitor.Shadow)];
        sign = new Prop(Pictures.Sign, at: Place.TopRight(190, 62))
        {
            new SceneObject("Name", at: (32, 0)) { name },
            new SceneObject("Say again", at: (-136, 0)) { voice.Button(42) },
        };
        // m_pieces is a copy, since ChangePiece removes the dead from it; the array in this class
        // stays whole. The question is put off by 0.9, and its guest is found by the shadow's id.
        wanted = new()
        {
            m_pieces = [.. pieces], m_piecePlace = place, m_shadowSprites = [.. visitors.Select(visitor => visitor.NamedShadow)], m_shadowName = name,
            onWanted = shadow => place.Object.Later(0.9f, () => voice.Text = visitors[shadow.Id].Ask),      // after the sound of who came before
        };
        // Both handlers run before those the manager adds. So Welcome empties the name before the
        // manager asks for the next guest, whose name would be wiped otherwise. After a wrong drop
        // it is the wanted shadow that shakes, not that of the carried guest.
        carrying = new()
        {
            pieces = pieces, pecaSelecionada = Sounds.Effect("pick-up"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
            OnDropCorrectPieceCallback = (piece, _) => Welcome(visitors[piece.PieceID]),
            OndDropWrongPieceCallback = _ => shadows[place.PieceID].PunchScale(new Vector2(0.15f), 0.6f, vibrato: 4),
        };
    }

    /// <summary>The smallest do what the hand does, and only one place is open: so it lifts nobody else.</summary>
    IEnumerable<SceneObject> Wanted => pieces.Where(piece => piece.Alive() && piece.PieceID == place.PieceID).Select(piece => piece.Object);

    public static void Build(Scene scene) => scene.Add(new ObjectiveOneScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Game") { carrying, wanted, voice, new BackgroundMusic(music), Manager() },
        Stable.Room(),
        new SceneObject("Stable") { place, new TapArea(1180, 340) },
        new SceneObject("Guests") { visitors.Select(visitor => visitor.Arrived), shadows },
        new Prop(Pictures.Shelf, at: (0, Shelf)),
        new SceneObject("Waiting") { InARow() },
        new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(Wanted, shadows, fits: (guest, shadow) => shadow == shadows[guest.Get<PuzzlePiece>().PieceID], leads: true) },
        new Canvas { sign, TopRow.Pause("GameObjectiveOne") },
    ];

    ObjectiveOneGameManager Manager() => new()
    {
        m_puzzlePieceController = carrying, m_pieceTutorialController = wanted,
        m_balaoKiro = Sounds.Effect("pop"), m_confetiParticle = Bursts.Of(26, 420, scale: 1, Bursts.Star, Pictures.Dot, Bursts.Star),
    };

    /// <summary>Mixed, on the shelf.</summary>
    IEnumerable<SceneObject> InARow()
    {
        // Shuffles a copy, because the place in visitors is the id.
        Visitor[] row = [.. visitors];
        row.Shuffle();
        // Shares a width of 1180 evenly: five guests stand 236 apart, from -472 to 472.
        float step = 1180f / row.Length;
        return row.Select((visitor, slot) => visitor.Waiting(at: ((slot - (row.Length - 1) / 2f) * step, Shelf)));
    }

    void Welcome(Visitor visitor)
    {
        name.Text = "";
        // Must come before the next line, which counts this guest as arrived; the sign would stay
        // after the last one otherwise.
        visitor.Arrive();
        sign.Active = !visitors.All(it => it.Arrived.Active);         // nobody is wanted any more
    }
}
