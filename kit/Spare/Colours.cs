namespace Dravon.Collections
{
    public sealed record SerializedKeyColorPair(string Key, SKColor Value);

    public sealed record SerializedKeyStringPair(string Key, string Value);
}

namespace Dravon.Mekto
{
    using Dravon.Collections;

    /// <summary>Colours by name, for data files that speak of "red".</summary>
    public sealed class ColorPalette : Dravon.Singleton<ColorPalette>
    {
        public List<SerializedKeyColorPair> colorPairs = [];

        /// <summary>White for a name that it doesn't know.</summary>
        public SKColor GetColor(string key)
        {
            if (colorPairs.Find(pair => pair.Key == key) is SerializedKeyColorPair found) return found.Value;
            World.Current.Log.Write($"The palette has no colour \"{key}\"");
            return Milk;
        }
    }

    /// <summary>Gives pictures another hue, all of them the same. Two shifters of one hue are equal.</summary>
    public sealed class HueShifter : Component
    {
        /// <summary>Takes the hue of <see cref="startingColorValue"/> at once.</summary>
        public bool startingColor;

        public SKColor startingColorValue;

        /// <summary>On, only the hue of a colour counts, not how strong or bright it is.</summary>
        public bool satLock = true, lumLock = true;

        /// <summary>What is coloured. The pictures are red, so that the hue of a colour is what they turn into.</summary>
        public List<Visual> renderers = [];

        /// <summary>What is coloured in the interface; these pictures are red as well.</summary>
        public List<Visual> images = [];

        ColourShift hueMaterial;

        /// <summary>From 0 to 1 around the colour wheel; nothing until one was set.</summary>
        public float? HueValue { get; private set; }

        /// <summary>All take the look of the first one.</summary>
        public void SetReferenceHueMaterial()
        {
            if ((renderers.Count > 0 ? renderers : images) is [Visual first, ..]) Show(first.Shift);
        }

        public void SetMaterialHue(float hue)
        {
            Show(new ColourShift(hue));
            HueValue = hue;
        }

        public void SetMaterialHueFromColor(SKColor color) => SetMaterialHueFromColor(color, satLock, lumLock);

        public void SetMaterialHueFromColor(SKColor color, bool saturationLock, bool luminosityLock)
        {
            color.ToHsv(out float hue, out float saturation, out float value);
            float brightest = images.Count > 0 ? 0.5f : 1;
            Show(new ColourShift(hue / 360, saturationLock ? 0 : saturation / 100 - 1, luminosityLock ? 0 : value / 100 - brightest));
            HueValue = hue / 360;
        }

        public float GetMaterialHue() => hueMaterial.Hue;

        public override bool Equals(object? other) => other is HueShifter shifter ? HueValue == shifter.HueValue : ReferenceEquals(this, other);

        public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

        protected override void OnCreated()
        {
            SetReferenceHueMaterial();
            if (startingColor) SetMaterialHueFromColor(startingColorValue);
        }

        void Show(ColourShift shift)
        {
            if (renderers.Count + images.Count == 0) return;
            hueMaterial = shift;
            foreach (Visual visual in renderers.Concat(images)) visual.Shift = shift;
        }
    }

    /// <summary>Takes the colour out of the picture on its object: 0 leaves it, 1 makes it grey.</summary>
    public sealed class GrayscaleEffectHandler : Component
    {
        /// <summary>Empty, the effect is off.</summary>
        public string effectName = "grey";

        public float effectValue;

        Visual? _materialRef;

        public void SetEffect(float value)
        {
            if (_materialRef is null || effectName == "") return;
            effectValue = value;
            _materialRef.Shift = _materialRef.Shift with { Saturation = -value };
        }

        protected override void OnCreated()
        {
            _materialRef = Object.Components.OfType<Visual>().FirstOrDefault();
            SetEffect(effectValue);
        }
    }
}
