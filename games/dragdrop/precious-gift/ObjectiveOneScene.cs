/*
 * Builds the first objective, in which guests are dragged from the shelf to a shadow in the
 * stable. A guest's index in guests.json is its id throughout: it finds the picture, the shadow,
 * the arrived figure, the piece and the spoken request. One controller gets the shadows and the
 * single place, the other handles the carrying, and its callback for a correct drop shows the
 * guest in the stable.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>The stable with the shadow of who is wanted; below, everybody waits on a shelf.</summary>
static class ObjectiveOneScene
{
    /// <summary>
    /// Size holds for shadows, arrived guests and those on the shelf alike, so a piece is as big in
    /// the hand as the shadow it belongs to.
    /// </summary>
    const float Size = 0.82f, Floor = -128, Shelf = -268;

    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "musicbox"));

    public static void Build(Scene scene)
    {
        Guest[] guests = GameFiles.Here.Json<Guest[]>("guests.json");
        Picture[] looks = [.. guests.Select(guest => Pictures.Piece(guest.Look))];
        // The place is reckoned from looks[id] even when a shadow is drawn, because a silhouette
        // has a rim of its own; so shadow and guest stand on the very same spot.
        SceneObject Standing(int id, Picture picture, string name) => new Prop(picture, PlaceOf(guests[id], looks[id]), Size, name: name, active: false);
        SceneObject[] shadows = [.. looks.Select((look, id) => Standing(id, Pictures.ShadowOf(look), "Shadow"))];
        SceneObject[] arrived = [.. looks.Select((look, id) => Standing(id, look, "Arrived"))];
        PuzzlePiece[] pieces = [.. guests.Select((_, id) => new PuzzlePiece { PieceID = id })];

        var place = new PuzzlePiecePlace();
        var name = new Label("", new TextStyle(40, Cocoa, Weight.Bold) { Width = 330, Lines = 1 });
        var voice = new SpokenText();
        var wanted = new PiecesTutorialController
        {
            m_pieces = [.. pieces],
            m_piecePlace = place,
            m_shadowSprites = [.. guests.Select((guest, id) => new PuzzlePieceShadow(id, shadows[id], guest.Name.Pt, guest.Name.En, guest.Name.Es))],
            m_shadowName = name,
            onWanted = shadow => voice.Text = guests[shadow.Id].Ask.Now,
        };
        var carrying = new PuzzlePiecesController
        {
            pieces = pieces,
            pecaSelecionada = Sounds.Effect("pick-up"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("drop"),
        };
        // Whoever appears in the stable is another object than the dragged piece, ready since the
        // start and only woken here.
        carrying.OnDropCorrectPieceCallback += (piece, _) => Arrive(arrived[piece.PieceID]);

        scene.Add(
            new SceneObject("Game")
            {
                carrying, wanted, voice, new BackgroundMusic(music),
                new ObjectiveOneGameManager
                {
                    m_puzzlePieceController = carrying,
                    m_pieceTutorialController = wanted,
                    m_balaoKiro = Sounds.Effect("pop"),
                    m_confetiParticle = new Template(Pictures.Confetti),
                },
            },
            new Prop(Scenery.Stable, at: (0, 70), scale: 1.2f),
            new SceneObject("Stable", at: (0, 0)) { place, new TapArea(1100, 330) },
            new SceneObject("Guests") { shadows, arrived },
            new Prop(Pictures.Shelf, at: (0, Shelf)),
            new SceneObject("Waiting") { Waiting(pieces, looks) },
            new SceneObject("Help", order: 5) { new IdleHelp(() => HandFor(place, pieces, shadows)) },
            new Canvas
            {
                new Prop(Pictures.Sign, at: Place.Top(62)) { new SceneObject("Name", at: (26, 0)) { name }, new SceneObject("Say again", at: (-172, 0)) { voice.Button(34) } },
                new SceneObject("Pause", at: Place.TopLeft(60, 56)) { Pause("GameObjectiveOne") },
            });
    }

    public static RoundButton Pause(string scene) =>
        new(Icon.Pause, Apricot, () => PauseModalController.Show(scene, "Menu"), radius: 42) { Key = Key.Escape };

    /// <summary>In a mixed row on the shelf.</summary>
    static IEnumerable<SceneObject> Waiting(PuzzlePiece[] pieces, Picture[] looks)
    {
        // The ids are shuffled, not the pieces, so pieces[id] and looks[id] still belong together
        // in every slot.
        int[] row = [.. Enumerable.Range(0, pieces.Length)];
        row.Shuffle();
        float step = 1180f / pieces.Length;
        // Spreads the row evenly around the middle: with seven pieces a step is about 168.6, slot
        // 0 lies at -506, slot 3 at 0 and slot 6 at 506.
        return row.Select((id, slot) => new SceneObject("Guest", at: ((slot - (pieces.Length - 1) / 2f) * step, Shelf), scale: Size)
        {
            pieces[id],
            new Image(looks[id]) { Touchable = true },
        });
    }

    /// <summary>
    /// Raises the picture's middle by half its scaled height, so that its lower edge is at Floor
    /// plus At[1]. A picture 200 high with At[1] of 0 gets -128 + 82 = -46.
    /// </summary>
    static Vector2 PlaceOf(Guest guest, Picture look) => new(guest.At[0], Floor + guest.At[1] + look.Bounds.Height / 2 * Size);

    static void Arrive(SceneObject guest)
    {
        guest.Active = true;
        guest.PunchScale(new Vector2(0.12f, -0.12f), 0.5f, vibrato: 4);
    }

    /// <summary>
    /// Both ends are looked up anew at each call, so the hand follows whoever is wanted now. There
    /// is no hand while no shadow is active or the wanted piece is no longer alive.
    /// </summary>
    static PointingHand? HandFor(PuzzlePiecePlace place, PuzzlePiece[] pieces, SceneObject[] shadows)
    {
        SceneObject? shadow = shadows.FirstOrDefault(it => it.Active);
        PuzzlePiece? piece = pieces.FirstOrDefault(it => it.Alive() && it.PieceID == place.PieceID);
        return shadow is null || piece is null ? null : new PointingHand(piece.Object.WorldPosition, shadow.WorldPosition) { Drags = true };
    }
}
