using Dravon.Loading;
using Kelmo;

/// <summary>Plays its clip when an animation says so.</summary>
public sealed class PlayAudioFromAnimation : Component
{
    public AudioClip? audioToPlay;

    public void Play() => audioToPlay.Play();
}

/// <summary>The music of a scene, from the moment it is created.</summary>
public sealed class PlayMusic : Component
{
    public AudioClip? MusicClip;

    protected override void OnCreated() => AudioController.Instance.Play(MusicClip, AudioController.SoundType.Music);
}

/// <summary>Leads from the end of a game to the common end screen.</summary>
public sealed class FinishLevel : Component
{
    public void FinishGame() => LoadingManager.Scene.Load("CongratulationsSceneHorizontal", null, false, ScreenOrientation.LandscapeLeft);
}

/// <summary>The loudspeaker on its object is silent while the picture there is out of sight.</summary>
public sealed class AudioBehavior : Component
{
    Visual m_sprRend = null!;
    AudioSource m_audio = null!;
    float m_maxVolume;

    protected override void OnCreated()
    {
        (m_sprRend, m_audio) = (Get<Visual>(), Get<AudioSource>());
        m_maxVolume = m_audio.Volume;
    }

    protected override void OnFrame() => m_audio.Volume = IsInSight ? m_maxVolume : 0;

    bool IsInSight
    {
        get
        {
            if (m_sprRend.VisibleAlpha == 0) return false;
            Vector2 reach = (Camera.ScreenSize + new Vector2(m_sprRend.Bounds.Width, m_sprRend.Bounds.Height) * Object.WorldScale) / 2;
            Vector2 place = Vector2.Abs(Camera.ToScreen(m_sprRend.Middle));
            return place.X < reach.X && place.Y < reach.Y;
        }
    }
}
