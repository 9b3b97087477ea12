namespace Kelmo.Games.PreciosoPresente;

/// <summary>Waits on the shelf, is wanted as a shadow, and stands in the stable at last.</summary>
sealed class Visitor
{
    const float OnShelf = 0.86f, Large = 1.28f, InLight = 1.42f, Floor = -158;

    readonly Guest guest;
    readonly Picture look;
    readonly AudioClip sound;

    public Visitor(Guest guest, int id)
    {
        (this.guest, look, sound) = (guest, Named.Picture(guest.Look), Sounds.Effect(guest.Sound));
        Piece = new() { PieceID = id, size = InLight / OnShelf };      // in the hand as large as its shadow
        Shadow = Standing("Shadow", InLight, new Image(Pictures.ShadowOf(look)) { Flip = guest.FacesLeft });
        Shadow.Add(new Prop(Pictures.StarLight, order: -1));
        Arrived = Standing("Arrived", Large, Named.View(guest.Look, guest.FacesLeft));
    }

    public PuzzlePiece Piece { get; }

    /// <summary>Large and in the light of the star, and in front of all who are there already.</summary>
    public SceneObject Shadow { get; }

    public SceneObject Arrived { get; }

    public PuzzlePieceShadow NamedShadow => new(Piece.PieceID, Shadow, guest.Name.Now);

    /// <summary>Said when this one is wanted.</summary>
    public string Ask => guest.Ask.Now;

    public SceneObject Waiting(Place at) => new("Guest", at, OnShelf)
    {
        Piece, new Image(Ui.Centred(look)) { Touchable = true, Flip = guest.FacesLeft }, new Sway(2),
    };

    public void Arrive()
    {
        (Shadow.Active, Arrived.Active) = (false, true);
        Arrived.Scale = new Vector2(InLight);
        Arrived.ScaleTo(Large, 0.6f, Ease.OutBack);
        sound.Play();
    }

    SceneObject Standing(string name, float scale, Visual look) => new(name, at: (guest.At, Floor - guest.Near), scale, active: false) { look };
}
