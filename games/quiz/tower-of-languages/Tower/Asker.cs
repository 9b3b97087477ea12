namespace Kelmo.Games.TorreDeBabel2;

/// <summary>
/// The child who wants something, another one for each language. A tap lets it ask again. If it is understood it gets what it wants,
/// else it sees who can't have understood it, and still thinks of what it wanted.
/// </summary>
sealed class Asker : SceneObject
{
    static readonly Vector2 bubble = new(232, 150), hands = new(122, 60);

    /// <summary>Where what came instead leaves the wish to be seen.</summary>
    static readonly Vector2 lap = new(176, 56);

    static readonly AudioClip squeak = Sounds.Effect("pop");
    static readonly Template stars = Bursts.Stars();

    readonly Speaker child;
    readonly SceneObject wish, thing, gift = new("Gift", active: false);
    readonly Image wished = new(), given = new(), saying = new() { Touchable = true };

    /// <param name="voice">Asks in its place.</param>
    public Asker(Vector2 at, SpokenText voice) : base("Asker", at)
    {
        Add(child = new Speaker(at: default, size: 1.6f) { OnTapped = Ask, Talks = () => voice.IsSpeaking });
        thing = new SceneObject("Thing", scale: 1.25f) { wished };
        Add(wish = new SceneObject("Wish", bubble) { new PopIn(seconds: 0.4f), saying, new Tap(Ask), thing });
        gift.Add(given);
        Add(gift);
    }

    public string Language => child.Language;

    public required Action OnTapped { get; init; }

    /// <summary>It has been heard.</summary>
    public Action? OnCalled { get; set; }

    public void Ask(int word, string language)
    {
        child.Language = language;
        saying.Picture = Pictures.Sayings[language];
        gift.StopTweens();
        wished.Picture = WordSigns.All[word];
        wish.Active = false;
        Wait();
    }

    /// <summary>Looks up to the others: who brings it?</summary>
    public void Call()
    {
        thing.PunchScale(new(0.2f), 0.5f, vibrato: 4);
        OnCalled?.Invoke();
    }

    /// <summary>It still waits for what it has asked for.</summary>
    public void Wait()
    {
        gift.Active = false;
        wish.Active = true;
        child.Do(Gesture.Wave);
    }

    /// <param name="from">The balloon that brings it.</param>
    /// <param name="sender">The language of who sends it.</param>
    public void Receive(Vector2 from, string sender, bool isUnderstood)
    {
        given.Picture = isUnderstood ? wished.Picture : Pictures.NotTheSame(Language, sender);
        gift.Position = ToOwn(from);
        gift.Scale = new(0.6f);
        gift.Active = true;
        gift.ScaleTo(isUnderstood ? 1.2f : 1, 0.5f);
        gift.SlideTo(isUnderstood ? hands : lap, 0.8f, Ease.InOutSine).Then(() =>
        {
            squeak.Play();
            child.Do(isUnderstood ? Gesture.Cheer : Gesture.Oops);
            wish.Active = !isUnderstood;
            if (isUnderstood) stars.Copy(at: gift.WorldPosition);
        });
    }

    void Ask() => OnTapped();
}
