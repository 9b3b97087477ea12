namespace Kelmo.Games.TorreDeBabel2;

/// <summary>One of the builders. He asks for something, and gets it if he was understood.</summary>
sealed class TB2_Builder : SceneObject
{
    const float Large = 1.16f;

    static readonly AudioClip squeak = Sounds.Effect("pop");
    static readonly Template stars = Bursts.Stars();

    readonly FigureView view;
    readonly SceneObject wish, gift = new("Gift");
    readonly Image wished = new(), given = new();
    Picture needed = Pictures.Wishes[0];

    public TB2_Builder(Figure figure, Vector2 at, bool facesLeft) : base("Builder", at)
    {
        view = new FigureView(figure with { InRight = null }) { FacesLeft = facesLeft, Also = [Gesture.Cheer, Gesture.Oops, Gesture.Wave] };
        wish = new SceneObject("Wish", at: (facesLeft ? 76 : -76, 180), active: false) { new PopIn(seconds: 0.3f), new Prop(Pictures.Thought, flip: facesLeft), new SceneObject("Thing", at: (0, 4)) { wished } };
        gift.Add(given);
        gift.Active = false;
        Add(new SceneObject("Look", scale: Large) { view });
        Add(wish);
        Add(gift);
    }

    /// <summary>What he would ask for. Nobody sees it yet: the words are what is to be compared.</summary>
    public void Need(Picture thing)
    {
        needed = thing;
        wished.Picture = Ui.Centred(thing, 64);
    }

    /// <summary>He was chosen to ask for it.</summary>
    public void Ask()
    {
        wish.Active = true;
        view.Do(Gesture.Wave);
    }

    public void Rest()
    {
        wish.Active = false;
        gift.StopTweens();
        gift.Active = false;
        view.Do(Gesture.Idle);
    }

    /// <summary>He is glad of what he needs, or he looks at something odd and doesn't know what to say.</summary>
    public void Receive(Picture? odd)
    {
        bool isRight = odd is null;
        given.Picture = Ui.Centred(odd ?? needed, 116);
        gift.Position = new(0, 360);
        gift.Scale = new(0.6f);
        gift.Active = true;
        gift.ScaleTo(1, 0.5f);
        gift.SlideTo(new(0, isRight ? 250 : 74), 0.55f, Ease.OutBounce).Then(() =>
        {
            squeak.Play();
            view.Do(isRight ? Gesture.Cheer : Gesture.Oops);
            if (!isRight) return;
            wish.Active = false;
            stars.Copy(at: gift.WorldPosition);
        });
    }
}
