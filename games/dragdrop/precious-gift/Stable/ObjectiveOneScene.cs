namespace Kelmo.Games.PreciosoPresente;

/// <summary>The stable with the shadow of who is wanted; below, everybody waits on a shelf.</summary>
static class ObjectiveOneScene
{
    const float Size = 0.86f, Large = 1.28f, InLight = 1.42f, Floor = -158, Shelf = -270;

    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "musicbox"));

    public static void Build(Scene scene)
    {
        Guest[] guests = GameFiles.Here.Json<Guest[]>("guests.json");
        Picture[] looks = [.. guests.Select(guest => Named.Picture(guest.Look))];
        SceneObject[] shadows = [.. guests.Select((guest, id) => Shadow(guest, Pictures.ShadowOf(looks[id])))];
        SceneObject[] arrived = [.. guests.Select(guest => Standing("Arrived", guest, Named.View(guest.Look, guest.FacesLeft)))];
        AudioClip[] sounds = [.. guests.Select(guest => Sounds.Effect(guest.Sound))];
        PuzzlePiece[] pieces = [.. guests.Select((_, id) => new PuzzlePiece { PieceID = id })];

        var place = new PuzzlePiecePlace();
        var name = new Label("", new TextStyle(38, Cocoa, Weight.Bold) { Width = 240, Lines = 1 });
        var voice = new SpokenText();
        var sign = new Prop(Pictures.Sign, at: Place.TopRight(190, 62)) { new SceneObject("Name", at: (32, 0)) { name }, new SceneObject("Say again", at: (-136, 0)) { voice.Button(42) } };
        var wanted = new PiecesTutorialController
        {
            m_pieces = [.. pieces],
            m_piecePlace = place,
            m_shadowSprites = [.. guests.Select((guest, id) => new PuzzlePieceShadow(id, shadows[id], guest.Name.Pt, guest.Name.En, guest.Name.Es))],
            m_shadowName = name,
            onWanted = shadow => place.Object.Later(0.9f, () => voice.Text = guests[shadow.Id].Ask.Now),      // after the sound of who came before
        };
        var carrying = new PuzzlePiecesController
        {
            pieces = pieces,
            pecaSelecionada = Sounds.Effect("pick-up"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
        };
        carrying.OnDropCorrectPieceCallback += (piece, _) =>
        {
            name.Text = "";
            shadows[piece.PieceID].Active = false;
            Arrive(arrived[piece.PieceID], sounds[piece.PieceID]);
            sign.Active = !arrived.All(it => it.Active);              // nobody is wanted any more
        };
        carrying.OndDropWrongPieceCallback += _ => shadows[place.PieceID].PunchScale(new Vector2(0.15f), 0.6f, vibrato: 4);

        var stable = new SceneObject("Stable") { place, new TapArea(1180, 340) };
        scene.Add(
            new SceneObject("Game")
            {
                carrying, wanted, voice, new BackgroundMusic(music),
                new ObjectiveOneGameManager
                {
                    m_puzzlePieceController = carrying,
                    m_pieceTutorialController = wanted,
                    m_balaoKiro = Sounds.Effect("pop"),
                    m_confetiParticle = Bursts.Of(26, 420, scale: 1, Bursts.Star, Pictures.Dot, Bursts.Star),
                },
            },
            Stable.Room(),
            stable,
            new SceneObject("Guests") { arrived, shadows },
            new Prop(Pictures.Shelf, at: (0, Shelf)),
            new SceneObject("Waiting") { Waiting(pieces, guests, looks) },
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(Wanted(), shadows, fits: (guest, shadow) => shadow == shadows[guest.Get<PuzzlePiece>().PieceID]) },
            new Canvas
            {
                sign,
                TopRow.Pause("GameObjectiveOne"),
            });

        // The smallest do what the hand does, and only one place is open: so it lifts nobody else.
        IEnumerable<SceneObject> Wanted() => pieces.Where(piece => piece.Alive() && piece.PieceID == place.PieceID).Select(piece => piece.Object);
    }

    static SceneObject Standing(string name, Guest guest, Visual look) => new(name, at: (guest.At, Floor - guest.Near), Large, active: false) { look };

    /// <summary>Large and in the light of the star, and in front of all who are there already.</summary>
    static SceneObject Shadow(Guest guest, Picture look)
    {
        SceneObject shadow = Standing("Shadow", guest, new Image(look) { Flip = guest.FacesLeft });
        shadow.Scale = new Vector2(InLight);
        shadow.Add(new Prop(Pictures.StarLight, order: -1));
        return shadow;
    }

    /// <summary>In a mixed row on the shelf.</summary>
    static IEnumerable<SceneObject> Waiting(PuzzlePiece[] pieces, Guest[] guests, Picture[] looks)
    {
        int[] row = [.. Enumerable.Range(0, pieces.Length)];
        row.Shuffle();
        float step = 1180f / pieces.Length;
        return row.Select((id, slot) => new SceneObject("Guest", at: ((slot - (pieces.Length - 1) / 2f) * step, Shelf), scale: Size)
        {
            pieces[id],
            new Image(Ui.Centred(looks[id])) { Touchable = true, Flip = guests[id].FacesLeft },
            new Sway(2),
        });
    }

    static void Arrive(SceneObject guest, AudioClip sound)
    {
        guest.Active = true;
        guest.Scale = new Vector2(InLight);
        guest.ScaleTo(Large, 0.6f, Ease.OutBack);
        sound.Play();
    }
}
