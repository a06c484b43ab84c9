const frame = document.querySelector('#app');
if (frame) frame.textContent = 'Tavomi';
