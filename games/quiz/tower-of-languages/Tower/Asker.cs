namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The child who wants something and says it in its own language, another child for each. If it is understood it gets it, else something odd.</summary>
sealed class Asker : SceneObject
{
    const float Hands = 96;

    static readonly AudioClip squeak = Sounds.Effect("pop");
    static readonly Template stars = Bursts.Stars();

    readonly Dictionary<string, SceneObject> children = [];
    readonly SceneObject wish, gift = new("Gift", active: false);
    readonly Image wished = new(), given = new();
    string language = "";

    public Asker(Vector2 at) : base("Asker", at)
    {
        foreach (string each in Words.All) Add(children[each] = new SceneObject(each, scale: 1.12f, active: false) { new FigureView(Words.Speaker(each)) { Also = [Gesture.Wave, Gesture.Cheer, Gesture.Oops] } });
        Add(wish = new SceneObject("Wish", at: (4, 268)) { new PopIn(seconds: 0.4f), new Prop(Pictures.Saying), new SceneObject("Thing", at: (0, 6)) { wished } });
        gift.Add(given);
        Add(gift);
    }

    public void Ask(int word, string language)
    {
        this.language = language;
        foreach (var (each, child) in children) child.Active = each == language;
        gift.StopTweens();
        wished.Picture = WordSigns.All[word];
        gift.Active = false;
        wish.Active = false;
        wish.Active = true;
        View.Do(Gesture.Wave);
    }

    /// <summary>It still waits for what it has asked for.</summary>
    public void Wait()
    {
        gift.Active = false;
        View.Do(Gesture.Wave);
    }

    /// <param name="from">The balloon that brings it.</param>
    /// <param name="odd">What comes when nobody has understood.</param>
    public void Receive(Vector2 from, Picture? odd)
    {
        given.Picture = odd is null ? wished.Picture : Ui.Centred(odd, 116);
        gift.Position = ToOwn(from);
        gift.Scale = new(0.6f);
        gift.Active = true;
        gift.ScaleTo(1, 0.5f);
        gift.SlideTo(new(70, Hands), 0.8f, Ease.InOutSine).Then(() =>
        {
            squeak.Play();
            View.Do(odd is null ? Gesture.Cheer : Gesture.Oops);
            if (odd is not null) return;
            wish.Active = false;
            stars.Copy(at: gift.WorldPosition);
        });
    }

    FigureView View => children[language].Get<FigureView>();
}
